/*
 * Binds the notifications of the room leaderboard and the global leaderboard to their commands.
 * Clicks and updates come from the two lobby groups, server responses from
 * LeaderboardNotifications. The response commands for a whole table only fill LeaderboardProxy,
 * and the UPDATE commands then read it for the views, whereas a range response goes on to the list
 * directly.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { LeaderboardNotifications } from '#game/constants/leaderboard/LeaderboardNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { CloseGlobalLeaderboardCommand } from './CloseGlobalLeaderboardCommand';
import { CloseLeaderboardCommand } from './CloseLeaderboardCommand';
import { HandleGlobalLeaderboardClickedCommand } from './HandleGlobalLeaderboardClickedCommand';
import { HandleGlobalLeaderboardLoadRangeDataCommand } from './HandleGlobalLeaderboardLoadRangeDataCommand';
import { HandleGlobalLeaderboardRangeDataResponseCommand } from './HandleGlobalLeaderboardRangeDataResponseCommand';
import { HandleGlobalLeaderboardResponseCommand } from './HandleGlobalLeaderboardResponseCommand';
import { HandleLeaderboardRoomClickedCommand } from './HandleLeaderboardRoomClickedCommand';
import { HandleRoomLeaderboardResponseCommand } from './HandleRoomLeaderboardResponseCommand';
import { LobbyUpdateGlobalLeaderboardCommand } from './LobbyUpdateGlobalLeaderboardCommand';
import { OpenLeaderboardRoomCommand } from './OpenLeaderboardRoomCommand';
import { UpdateRoomLeaderboardCommand } from './UpdateRoomLeaderboardCommand';

const { LeaderboardGlobal, LeaderboardRoom } = LobbySceneNotifications;

/**
 * A room opens in two stages: OPEN_CLICKED stores the match type and sends OPEN, whose scenario
 * then sends UPDATE. The global leaderboard has no separate OPEN; its click command runs the
 * scenario itself and sends UPDATE only after a fresh request.
 */
export const leaderboardCommands: CommandList = [
  [LeaderboardRoom.OPEN, OpenLeaderboardRoomCommand],
  [LeaderboardRoom.OPEN_CLICKED, HandleLeaderboardRoomClickedCommand],
  [LeaderboardRoom.CLOSE_CLICKED, CloseLeaderboardCommand],
  [LeaderboardRoom.UPDATE, UpdateRoomLeaderboardCommand],
  [LeaderboardGlobal.UPDATE, LobbyUpdateGlobalLeaderboardCommand],
  [LeaderboardGlobal.LOAD_RANGE_DATA, HandleGlobalLeaderboardLoadRangeDataCommand],
  [LeaderboardGlobal.OPEN_CLICKED, HandleGlobalLeaderboardClickedCommand],
  [LeaderboardGlobal.CLOSE_CLICKED, CloseGlobalLeaderboardCommand],
  [LeaderboardNotifications.HANDLE_ROOM_RESPONSE, HandleRoomLeaderboardResponseCommand],
  [LeaderboardNotifications.HANDLE_GLOBAL_RESPONSE, HandleGlobalLeaderboardResponseCommand],
  [LeaderboardNotifications.HANDLE_GLOBAL_RANGE_DATA_RESPONSE, HandleGlobalLeaderboardRangeDataResponseCommand],
];
