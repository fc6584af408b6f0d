/*
 * Carries the collected goods together with the inherited level-up data; the place may be absent.
 */
import type { AbstractLevelUpAvailableActionInfoVO } from '#game/model/level/vo/AbstractLevelUpAvailableActionInfoVO';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

export interface PenaltyCollectRewardResponseVO extends AbstractLevelUpAvailableActionInfoVO {
  reward: GoodsRewardVO[];
  myPlace?: number;
}
