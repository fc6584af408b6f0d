import type { GoodsType } from '#game/constants/score/GoodsType';

export interface GoodsBonusVO {
  type: GoodsType;
  /** A fraction: 0.1 is plus 10 %. */
  value: number;
}
