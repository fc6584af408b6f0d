/*
 * Passes a further range of the global leaderboard to the list. LeaderboardProxy builds the lines
 * with the same method that serves the whole ranking, but the result goes out as SET_RANGE_DATA
 * and this command does not replace the stored ranking.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { LeaderboardProxy } from '#game/model/leaderboard/LeaderboardProxy';
import type { GlobalLeaderboardVO } from '#game/model/leaderboard/vo/GlobalLeaderboardVO';

export class HandleGlobalLeaderboardRangeDataResponseCommand extends SimpleCommand<Partial<GlobalLeaderboardVO>> {
  execute({ body: range }: Notification<Partial<GlobalLeaderboardVO>>): void {
    const lines = this.facade.retrieveProxy(LeaderboardProxy).createGlobalData(range);
    this.sendNotification(LobbySceneNotifications.LeaderboardGlobal.SET_RANGE_DATA, lines);
  }
}
