import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { LevelProxy } from '#game/model/level/LevelProxy';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

export class HandleGetScoreResponseCommand extends SimpleCommand<GoodsRewardVO[]> {
  execute({ body: balances }: Notification<GoodsRewardVO[]>): void {
    const score = this.facade.retrieveProxy(ScoreProxy);
    score.setData(balances);
    // The server has paid a level-up whose window is still to come, and that window adds all but the energy again.
    for (const { type, value } of this.facade.retrieveProxy(LevelProxy).levelUpReward) {
      if (type !== GoodsType.STAMINA && type !== GoodsType.SHIELD) score.addGoods(type, -value);
    }
    this.sendNotification(ScoreNotifications.UPDATE_VIEW_SCORE);
  }
}
