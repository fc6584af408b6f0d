/*
 * Groups the rewards for a match into three separate lists, on top of the level-up fields it
 * inherits.
 */
import type { AbstractLevelUpAvailableActionInfoVO } from '#game/model/level/vo/AbstractLevelUpAvailableActionInfoVO';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

export interface ContestRewardVO extends AbstractLevelUpAvailableActionInfoVO {
  matchReward: GoodsRewardVO[];
  goalReward: GoodsRewardVO[];
  assistReward: GoodsRewardVO[];
  myPlace?: number;
}
