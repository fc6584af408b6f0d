import type { CommandList } from '#engine/framework/SimpleCommand';
import { LeaderboardNotifications } from '#game/constants/leaderboard/LeaderboardNotifications';
import { HandleGlobalLeaderboardResponseCommand } from './HandleGlobalLeaderboardResponseCommand';

export const leaderboardCommands: CommandList = [
  [LeaderboardNotifications.HANDLE_GLOBAL_RESPONSE, HandleGlobalLeaderboardResponseCommand],
];
