/*
 * Describes the answer to a reward check, whose reward may be null.
 */
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

export interface LiveMatchCheckRewardResponseVO {
  reward: GoodsRewardVO[] | null;
}
