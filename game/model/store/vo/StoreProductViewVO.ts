import type { StoreProductVO } from './StoreProductVO';

/** One card of the store. */
export interface StoreProductViewVO
  extends Pick<
    StoreProductVO,
    'productId' | 'productType' | 'isBestSeller' | 'isBestValue' | 'megaOffer' | 'promotion'
  > {
  price: string;
  isAffordable: boolean;
  isPriceInGold: boolean;
  /** The path of its picture. */
  icon: string;
  rewardValue?: number;
  viewSize: number;
}
