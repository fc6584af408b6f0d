import type { GoodsType } from '#game/constants/score/GoodsType';
import type { GoodsRewardVO } from './vo/GoodsRewardVO';

/** The value of the first entry of that type; 0 when there is none. */
export function goodsValue(goods: readonly GoodsRewardVO[] | null | undefined, type: GoodsType): number {
  return goods?.find((entry) => entry.type === type)?.value ?? 0;
}
