/*
 * Binds the match screen's notifications, and the two contest ones about entering a segment, to
 * the commands that answer them. The list holds no logic of its own: it decides which class runs
 * for which name. Entering a segment passes through ENTER_SEGMENT, which enterSegment in
 * segmentSteps sends after it has stored the match and segment ids in ContestProxy. The command
 * bound to that name is therefore reached with the ids already in the proxy and not in the
 * notification's body.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { EnterSegmentCommand } from './EnterSegmentCommand';
import { HandleEnterSegmentFailedCommand } from './HandleEnterSegmentFailedCommand';
import { HandleLobbyMatchAddFriendsClickedCommand } from './HandleLobbyMatchAddFriendsClickedCommand';
import { HandleLobbyMatchInfoClickedCommand } from './HandleLobbyMatchInfoClickedCommand';
import { HandleLobbyMatchPlayClickedCommand } from './HandleLobbyMatchPlayClickedCommand';
import { HandleLobbyMatchRewardClaimClickedCommand } from './HandleLobbyMatchRewardClaimClickedCommand';
import { HandleLobbyMatchSegmentPlayClickedCommand } from './HandleLobbyMatchSegmentPlayClickedCommand';
import { HandleLobbyMatchTeamInfoClickedCommand } from './HandleLobbyMatchTeamInfoClickedCommand';
import { HandleLobbyQuickMatchInfoClickedCommand } from './HandleLobbyQuickMatchInfoClickedCommand';
import { LobbyMatchScreenUpdateCommand } from './LobbyMatchScreenUpdateCommand';
import { LobbyMatchScreenUpdateSegmentsCommand } from './LobbyMatchScreenUpdateSegmentsCommand';

/**
 * Each entry pairs a notification name with a command class. UPDATE_SEGMENTS is bound to a command
 * with an empty execute, so sending it leaves this screen as it is.
 */
export const matchScreenCommands: CommandList = [
  [LobbySceneNotifications.MatchScreen.UPDATE, LobbyMatchScreenUpdateCommand],
  [LobbySceneNotifications.MatchScreen.PLAY_MATCH_CLICKED, HandleLobbyMatchPlayClickedCommand],
  [LobbySceneNotifications.MatchScreen.REWARD_CLAIM_CLICKED, HandleLobbyMatchRewardClaimClickedCommand],
  [LobbySceneNotifications.MatchScreen.PLAY_SEGMENT_CLICKED, HandleLobbyMatchSegmentPlayClickedCommand],
  [LobbySceneNotifications.MatchScreen.UPDATE_SEGMENTS, LobbyMatchScreenUpdateSegmentsCommand],
  [LobbySceneNotifications.MatchScreen.TEAM_INFO_CLICKED, HandleLobbyMatchTeamInfoClickedCommand],
  [LobbySceneNotifications.MatchScreen.ADD_FRIENDS_CLICKED, HandleLobbyMatchAddFriendsClickedCommand],
  [LobbySceneNotifications.MatchScreen.MATCH_INFO_CLICKED, HandleLobbyMatchInfoClickedCommand],
  [LobbySceneNotifications.MatchScreen.QUICK_MATCH_INFO_CLICKED, HandleLobbyQuickMatchInfoClickedCommand],
  [ContestNotifications.ENTER_SEGMENT, EnterSegmentCommand],
  [ContestNotifications.ENTER_SEGMENT_FAILED, HandleEnterSegmentFailedCommand],
];
