/*
 * Carries the claimed rewards, possibly null, along with two stamina figures.
 */
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';

export interface ClaimSeasonRewardResponseVO {
  rewards: GoodsRewardVO[] | null;
  stamina: number;
  timeToStaminaUpdate: number;
}
