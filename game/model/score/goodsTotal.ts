import type { GoodsType } from '#game/constants/score/GoodsType';
import type { GoodsRewardVO } from './vo/GoodsRewardVO';

/** The value of all entries of that type together. */
export const goodsTotal = (goods: readonly GoodsRewardVO[], type: GoodsType): number =>
  goods.reduce((total, entry) => (entry.type === type ? total + entry.value : total), 0);
