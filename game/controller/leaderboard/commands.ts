import type { CommandList } from '#engine/framework/SimpleCommand';
import { LeaderboardNotifications } from '#game/constants/leaderboard/LeaderboardNotifications';
import { HandleGlobalLeaderboardResponseCommand } from './HandleGlobalLeaderboardResponseCommand';
import { HandleRoomLeaderboardResponseCommand } from './HandleRoomLeaderboardResponseCommand';

export const leaderboardCommands: CommandList = [
  [LeaderboardNotifications.HANDLE_ROOM_RESPONSE, HandleRoomLeaderboardResponseCommand],
  [LeaderboardNotifications.HANDLE_GLOBAL_RESPONSE, HandleGlobalLeaderboardResponseCommand],
];
