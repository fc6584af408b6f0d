/*
 * Redraws the global leaderboard from the ranking held in LeaderboardProxy.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { LeaderboardProxy } from '#game/model/leaderboard/LeaderboardProxy';

export class LobbyUpdateGlobalLeaderboardCommand extends SimpleCommand {
  execute(): void {
    const rankings = this.facade.retrieveProxy(LeaderboardProxy);
    const page = rankings.globalLeaderboard;
    // Until a ranking has been stored there is nothing to build lines from, so no notification
    // goes out.
    if (page)
      this.sendNotification(LobbySceneNotifications.LeaderboardGlobal.SET_DATA, rankings.createGlobalData(page));
  }
}
