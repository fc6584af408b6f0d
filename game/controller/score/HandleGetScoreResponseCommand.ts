/*
 * Replaces the stored balances with those of a score response, then has the counters redrawn.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { LevelProxy } from '#game/model/level/LevelProxy';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

export class HandleGetScoreResponseCommand extends SimpleCommand<GoodsRewardVO[]> {
  execute({ body: balances }: Notification<GoodsRewardVO[]>): void {
    const level = this.facade.retrieveProxy(LevelProxy);
    // Each balance goes through LevelProxy first, as in bookBalance, so both ways of taking over a
    // balance store the same kind of value.
    this.facade.retrieveProxy(ScoreProxy).setData(balances.map((balance) => level.withoutReward(balance)));
    this.sendNotification(ScoreNotifications.UPDATE_VIEW_SCORE);
  }
}
