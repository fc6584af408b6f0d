/*
 * Answers the end of a shoot-out with its result, the goods won and the stamina, on top of the
 * inherited level-up data.
 */
import type { AbstractLevelUpAvailableActionInfoVO } from '#game/model/level/vo/AbstractLevelUpAvailableActionInfoVO';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

export interface PenaltyGameFinishResponseVO extends AbstractLevelUpAvailableActionInfoVO {
  /** Truthy when the player won. */
  result: boolean | number;
  rewards: GoodsRewardVO[];
  stamina: number;
  myRank?: number;
}
