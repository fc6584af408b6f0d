import type { GoodsType } from '#game/constants/score/GoodsType';

/** An amount of goods: a reward, a price, a balance or a change of one. */
export interface GoodsRewardVO {
  type: GoodsType;
  /** Negative for a loss. */
  value: number;
}
