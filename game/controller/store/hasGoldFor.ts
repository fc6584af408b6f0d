/*
 * Tells whether the gold balance covers a product's price; an equal balance is enough, and a
 * missing price counts as 0.
 */
import { facade } from '#engine/framework/Facade';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import type { StoreProductVO } from '#game/model/store/vo/StoreProductVO';

export function hasGoldFor({ priceValue = 0 }: StoreProductVO): boolean {
  return priceValue <= facade.retrieveProxy(ScoreProxy).getGoodsBalance(GoodsType.GOLD);
}
