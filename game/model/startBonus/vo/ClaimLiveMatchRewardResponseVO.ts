/*
 * Describes the answer to a reward claim, whose reward may be null.
 */
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

export interface ClaimLiveMatchRewardResponseVO {
  reward: GoodsRewardVO[] | null;
  timeToStaminaUpdate: number;
}
