import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

export class HandleGetScoreResponseCommand extends SimpleCommand<GoodsRewardVO[]> {
  execute({ body: balances }: Notification<GoodsRewardVO[]>): void {
    this.facade.retrieveProxy(ScoreProxy).setData(balances);
    this.sendNotification(ScoreNotifications.UPDATE_VIEW_SCORE);
  }
}
