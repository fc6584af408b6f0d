/*
 * Turns the leaderboard held by GoldenBootProxy into view data and sends it to the leaderboard
 * view. It requests nothing, so the proxy has to be filled beforehand.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';

export class UpdateGoldenBootLeaderboardCommand extends SimpleCommand {
  execute(): void {
    const goldenBoot = this.facade.retrieveProxy(GoldenBootProxy);
    const page = goldenBoot.createData(goldenBoot.leaderboard);
    this.sendNotification(LobbySceneNotifications.GoldenBoot.SET_LEADERBOARD_DATA, page);
  }
}
