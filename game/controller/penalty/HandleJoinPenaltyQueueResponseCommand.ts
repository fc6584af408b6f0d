/*
 * Copies the stamina figures of a join-queue answer into the models and then asks for the score
 * view to be updated. Balance and countdown are both written before the notification goes out, so
 * a listener that reads them at that moment finds the new pair.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { StaminaProxy } from '#game/model/game/StaminaProxy';
import type { PenaltyJoinQueueResponseVO } from '#game/model/penalty/vo/PenaltyJoinQueueResponseVO';
import { ScoreProxy } from '#game/model/score/ScoreProxy';

export class HandleJoinPenaltyQueueResponseCommand extends SimpleCommand<PenaltyJoinQueueResponseVO | null> {
  execute({ body: answer }: Notification<PenaltyJoinQueueResponseVO | null>): void {
    // A null answer leaves balance, countdown and view as they were.
    if (!answer) return;
    this.facade.retrieveProxy(ScoreProxy).setGoodsBalance(GoodsType.STAMINA, answer.stamina);
    // After the energy, since the countdown runs only while that is short.
    this.facade.retrieveProxy(StaminaProxy).setTimeToUpdate(answer.timeToStaminaUpdate);
    this.sendNotification(ScoreNotifications.UPDATE_VIEW_SCORE);
  }
}
