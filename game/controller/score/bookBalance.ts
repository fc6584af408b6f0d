import { facade } from '#engine/framework/Facade';
import { StaminaNotifications } from '#game/constants/game/StaminaNotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { LevelProxy } from '#game/model/level/LevelProxy';
import { ScoreProxy } from '#game/model/score/ScoreProxy';

/** Takes over a balance that an answer tells. The change, a refill or a price, shows at once: no icon brings it. */
export function bookBalance(type: GoodsType, value: number): void {
  const score = facade.retrieveProxy(ScoreProxy);
  const balance = facade.retrieveProxy(LevelProxy).withoutReward({ type, value });
  const increment = balance.value - score.getGoodsBalance(type);
  if (increment === 0) return;
  score.addGoods(type, increment);
  facade.sendNotification(ScoreNotifications.ADD_GOODS_VIA_ICON, { type, increment });
  if (type === GoodsType.STAMINA) facade.sendNotification(StaminaNotifications.UPDATE_VIEW);
}
