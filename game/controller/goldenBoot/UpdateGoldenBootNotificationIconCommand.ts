/*
 * Counts the rewards that the current golden boot balance makes available and sends that number to
 * the notification icon. The balance is read afresh on each run, and a count of zero is sent too.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';
import { ScoreProxy } from '#game/model/score/ScoreProxy';

export class UpdateGoldenBootNotificationIconCommand extends SimpleCommand {
  execute(): void {
    const balance = this.facade.retrieveProxy(ScoreProxy).getGoodsBalance(GoodsType.GOLDEN_BOOT);
    const rewards = this.facade.retrieveProxy(GoldenBootProxy).getAvailableRewards(balance);
    this.sendNotification(LobbySceneNotifications.GoldenBoot.SET_NOTIFICATION_ICON_COUNT, rewards.length);
  }
}
