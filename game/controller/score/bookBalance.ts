import { facade } from '#engine/framework/Facade';
import { StaminaNotifications } from '#game/constants/game/StaminaNotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { ScoreProxy } from '#game/model/score/ScoreProxy';

/**
 * Takes over a balance that an answer tells, once all is booked that icons will bring. The rest, a refill or a price,
 * shows at once.
 */
export function bookBalance(type: GoodsType, value: number): void {
  const score = facade.retrieveProxy(ScoreProxy);
  const increment = value - score.getGoodsBalance(type);
  if (increment === 0) return;
  score.setGoodsBalance(type, value);
  facade.sendNotification(ScoreNotifications.ADD_GOODS_VIA_ICON, { type, increment });
  if (type === GoodsType.STAMINA) facade.sendNotification(StaminaNotifications.UPDATE_VIEW);
}
