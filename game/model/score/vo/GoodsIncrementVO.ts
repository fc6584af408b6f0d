import type { GoodsType } from '#game/constants/score/GoodsType';

/** What a counter goes up by. */
export interface GoodsIncrementVO {
  type: GoodsType;
  /** Negative for a loss. */
  increment: number;
}
