import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import type { AbstractProductConfigVO } from './AbstractProductConfigVO';

export interface StoreConfigProductVO extends AbstractProductConfigVO {
  rewards: GoodsRewardVO[] | null;
  icon?: number;
  isBestSeller?: boolean;
  isBestValue?: boolean;
  megaOffer?: boolean;
  /** The product's own discount in per cent. */
  promotion?: number | null;
  /** The picture of a personal offer. */
  skinId?: string;
  viewSize?: number;
}
