/*
 * Shapes the shop: products, the blocks that group them, personal offers, passes, and the answers
 * to a purchase or a closed offer. Shop products and passes extend one base of id, name, type and
 * price, so code that only sells can treat them alike.
 */
import type { GamePassProductType } from '#game/constants/store/GamePassProductType';
import type { IAPProductType } from '#game/constants/store/IAPProductType';
import type { GoodsJson } from './goods';

export interface PriceJson {
  /**
   * Either price may be missing, and so may the whole object, so absence must not be read as zero.
   */
  usd?: number;
  gold?: number;
}

export interface ProductJson {
  productId: string;
  productName: string;
  type: IAPProductType;
  price?: PriceJson;
}

export interface StoreProductJson extends ProductJson {
  rewards?: GoodsJson[];
  icon?: number;
  bestSeller?: boolean;
  bestValue?: boolean;
  megaOffer?: boolean;
  promotion?: number | null;
  skinId?: string;
  viewSize?: number;
}

export interface GamePassProductJson extends ProductJson {
  passType: GamePassProductType;
}

export interface StoreBlockJson {
  blockId: number;
  type: number;
  products?: (StoreProductJson | null)[];
}

export interface StoreConfigJson {
  /**
   * Nulls can stand on two levels: among the blocks, and among the products of a block.
   */
  commonProducts?: (StoreBlockJson | null)[];
  internalProducts?: (StoreBlockJson | null)[];
  allPersonalOffers?: (StoreProductJson | null)[];
  personalOffer?: StoreProductJson | null;
  gamePassProducts?: (GamePassProductJson | null)[];
  promotion?: number | null;
  promotionEndTs?: number;
}

export interface PurchaseValidationJson {
  needToConsume: boolean;
  productId: string;
  token?: string;
}

export interface PersonalOfferClosedJson {
  nextPersonalOffer?: StoreProductJson | null;
}

export interface XsollaTokenJson {
  token: string;
}
