/*
 * Switches back to the reward tab at once, since unlike the leaderboard tab it has no request to
 * wait for.
 */
import { GoldenBootTabType } from '#game/constants/goldenBoot/GoldenBootTabType';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';

export class HandleGoldenBootOpenRewardTabClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    this.sendNotification(LobbySceneNotifications.GoldenBoot.SET_ACTIVE_TAB_STATE, GoldenBootTabType.REWARD);
  }
}
