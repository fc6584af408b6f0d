/*
 * Binds the penalty notifications to the commands that handle them, which makes this table the map
 * of the feature's control flow. Taps come in from the match, room and reward screens, server
 * answers and signals through the entries that begin with HANDLE_, and commands reach one another
 * by sending notifications that are listed here too. A game typically runs from
 * PENALTY_PLAY_CLICKED over JOIN_QUEUE to LOAD_GAME, and from GAME_COMPLETED to FINISH_GAME. What
 * the commands need to remember between these stages is held by PenaltyGameProxy, not passed along
 * the whole chain.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { PenaltyGameNotifications } from '#game/constants/penalty/PenaltyGameNotifications';
import { PenaltyInfoWindowNotifications } from '#game/constants/penalty/PenaltyInfoWindowNotifications';
import { ClosePenaltyRoomScreenCommand } from './ClosePenaltyRoomScreenCommand';
import { CreatePenaltyGameViewCommand } from './CreatePenaltyGameViewCommand';
import { CreatePenaltyInfoWindowCommand } from './CreatePenaltyInfoWindowCommand';
import { FinishPenaltyGameCommand } from './FinishPenaltyGameCommand';
import { HandleFinishPenaltyGameResponseCommand } from './HandleFinishPenaltyGameResponseCommand';
import { HandleJoinPenaltyQueueResponseCommand } from './HandleJoinPenaltyQueueResponseCommand';
import { HandleLobbyPenaltyInfoClickedCommand } from './HandleLobbyPenaltyInfoClickedCommand';
import { HandleLobbyPenaltyLeaderboardClickedCommand } from './HandleLobbyPenaltyLeaderboardClickedCommand';
import { HandleLobbyPenaltyMultiplierClickedCommand } from './HandleLobbyPenaltyMultiplierClickedCommand';
import { HandleLobbyPenaltyPlayClickedCommand } from './HandleLobbyPenaltyPlayClickedCommand';
import { HandleLobbyPenaltyRewardClaimClickedCommand } from './HandleLobbyPenaltyRewardClaimClickedCommand';
import { HandleLobbyPenaltyRewardScreenCollectClickedCommand } from './HandleLobbyPenaltyRewardScreenCollectClickedCommand';
import { HandlePenaltyClientNotConnectedCommand } from './HandlePenaltyClientNotConnectedCommand';
import { HandlePenaltyCollectRewardsResponseCommand } from './HandlePenaltyCollectRewardsResponseCommand';
import { HandlePenaltyGameCompletedCommand } from './HandlePenaltyGameCompletedCommand';
import { HandlePenaltyGameRoomResponseCommand } from './HandlePenaltyGameRoomResponseCommand';
import { HandlePenaltyLeaderboardGetRangeDataResponseCommand } from './HandlePenaltyLeaderboardGetRangeDataResponseCommand';
import { HandlePenaltyLeaderboardLoadRangeDataCommand } from './HandlePenaltyLeaderboardLoadRangeDataCommand';
import { HandlePenaltyLeaderboardResponseCommand } from './HandlePenaltyLeaderboardResponseCommand';
import { HandlePenaltyMultiplayerConnectedCommand } from './HandlePenaltyMultiplayerConnectedCommand';
import { HandlePenaltyRoomLeaderboardClickedCommand } from './HandlePenaltyRoomLeaderboardClickedCommand';
import { HandleStartPenaltyGameResponseCommand } from './HandleStartPenaltyGameResponseCommand';
import { JoinPenaltyQueueCommand } from './JoinPenaltyQueueCommand';
import { LoadPenaltyGameCommand } from './LoadPenaltyGameCommand';
import { OpenPenaltyRoomScreenCommand } from './OpenPenaltyRoomScreenCommand';
import { RemovePenaltyGameViewCommand } from './RemovePenaltyGameViewCommand';
import { ShowPenaltyRewardsCommand } from './ShowPenaltyRewardsCommand';
import { StartMultiplayerGameCommand } from './StartMultiplayerGameCommand';
import { StartPenaltyInfoWindowCommand } from './StartPenaltyInfoWindowCommand';
import { StartPenaltyRewardScenarioCommand } from './StartPenaltyRewardScenarioCommand';
import { StartPenaltySingleplayerGameCommand } from './StartPenaltySingleplayerGameCommand';
import { UpdatePenaltyLeaderboardCommand } from './UpdatePenaltyLeaderboardCommand';
import { UpdatePenaltyMutliplierCommand } from './UpdatePenaltyMutliplierCommand';
import { UpdatePenaltyOnlineCommand } from './UpdatePenaltyOnlineCommand';

/**
 * These three are groups nested in LobbySceneNotifications, one for each lobby page involved. The
 * group is part of the key: UPDATE_LEADERBOARD belongs to the room page, whereas UPDATE_MULTIPLIER
 * belongs to the game's own constants, and CREATE_VIEW exists for both the game and the info
 * window, with a different command behind each.
 */
const { MatchScreen, PenaltyRewardScreen, PenaltyRoomScreen } = LobbySceneNotifications;

/**
 * Two routes lead to LOAD_GAME. With an opponent, HANDLE_GAME_START_SIGNAL stores the game and
 * opens the link, and MULTIPLAYER_CLIENT_CONNECTED then loads it. Without one, either the queue
 * running out or CLIENT_NOT_CONNECTED leads to START_BOT_GAME, which requests a game before
 * loading. Claiming a room's reward goes from HANDLE_COLLECT_REWARD_RESPONSE to
 * START_REWARD_SCENARIO, and COLLECT_CLICKED continues that scenario. No key is listed twice.
 * Notifications meant for the screens, such as SET_LEADERBOARD_DATA or START_GAME, have no entry,
 * so their absence is no sign of a forgotten command.
 */
export const penaltyCommands: CommandList = [
  [MatchScreen.PENALTY_INFO_CLICKED, HandleLobbyPenaltyInfoClickedCommand],
  [MatchScreen.PENALTY_MULTIPLIER_CLICKED, HandleLobbyPenaltyMultiplierClickedCommand],
  [MatchScreen.PENALTY_PLAY_CLICKED, HandleLobbyPenaltyPlayClickedCommand],
  [MatchScreen.PENALTY_LEADERBOARD_CLICKED, HandleLobbyPenaltyLeaderboardClickedCommand],
  [MatchScreen.PENALTY_CLAIM_REWARD_CLICKED, HandleLobbyPenaltyRewardClaimClickedCommand],
  [PenaltyGameNotifications.HANDLE_ROOM_RESPONSE, HandlePenaltyGameRoomResponseCommand],
  [PenaltyGameNotifications.HANDLE_LEADERBOARD_RESPONSE, HandlePenaltyLeaderboardResponseCommand],
  [PenaltyGameNotifications.UPDATE_MULTIPLIER, UpdatePenaltyMutliplierCommand],
  [PenaltyGameNotifications.JOIN_QUEUE, JoinPenaltyQueueCommand],
  [PenaltyGameNotifications.START_BOT_GAME, StartPenaltySingleplayerGameCommand],
  [PenaltyGameNotifications.LOAD_GAME, LoadPenaltyGameCommand],
  [PenaltyGameNotifications.CREATE_VIEW, CreatePenaltyGameViewCommand],
  [PenaltyGameNotifications.REMOVE_VIEW, RemovePenaltyGameViewCommand],
  [PenaltyGameNotifications.SHOW_GAME_REWARDS, ShowPenaltyRewardsCommand],
  [PenaltyGameNotifications.GAME_COMPLETED, HandlePenaltyGameCompletedCommand],
  [PenaltyGameNotifications.HANDLE_GAME_START_RESPONSE, HandleStartPenaltyGameResponseCommand],
  [PenaltyGameNotifications.HANDLE_JOIN_QUEUE_RESPONSE, HandleJoinPenaltyQueueResponseCommand],
  [PenaltyGameNotifications.HANDLE_GAME_FINISH_RESPONSE, HandleFinishPenaltyGameResponseCommand],
  [
    PenaltyGameNotifications.HANDLE_LEADERBOARD_RANGE_DATA_RESPONSE,
    HandlePenaltyLeaderboardGetRangeDataResponseCommand,
  ],
  [PenaltyGameNotifications.HANDLE_GAME_START_SIGNAL, StartMultiplayerGameCommand],
  [PenaltyGameNotifications.CLIENT_NOT_CONNECTED, HandlePenaltyClientNotConnectedCommand],
  [PenaltyGameNotifications.FINISH_GAME, FinishPenaltyGameCommand],
  [PenaltyGameNotifications.MULTIPLAYER_CLIENT_CONNECTED, HandlePenaltyMultiplayerConnectedCommand],
  [PenaltyGameNotifications.HANDLE_COLLECT_REWARD_RESPONSE, HandlePenaltyCollectRewardsResponseCommand],
  [PenaltyGameNotifications.UPDATE_ONLINE, UpdatePenaltyOnlineCommand],
  [PenaltyRoomScreen.CLOSE_CLICKED, ClosePenaltyRoomScreenCommand],
  [PenaltyRoomScreen.LEADERBOARD_CLICKED, HandlePenaltyRoomLeaderboardClickedCommand],
  [PenaltyRoomScreen.OPEN, OpenPenaltyRoomScreenCommand],
  [PenaltyRoomScreen.UPDATE_LEADERBOARD, UpdatePenaltyLeaderboardCommand],
  [PenaltyRoomScreen.LOAD_RANGE_DATA, HandlePenaltyLeaderboardLoadRangeDataCommand],
  [PenaltyRewardScreen.COLLECT_CLICKED, HandleLobbyPenaltyRewardScreenCollectClickedCommand],
  [PenaltyRewardScreen.START_REWARD_SCENARIO, StartPenaltyRewardScenarioCommand],
  [PenaltyInfoWindowNotifications.START_SCENARIO, StartPenaltyInfoWindowCommand],
  [PenaltyInfoWindowNotifications.CREATE_VIEW, CreatePenaltyInfoWindowCommand],
];
