/*
 * Describes a product as configured, its price still an object and not a text.
 */
import type { IAPProductType } from '#game/constants/store/IAPProductType';
import type { StoreConfigPriceVO } from './StoreConfigPriceVO';

export interface AbstractProductConfigVO {
  productId: string;
  productName: string;
  productType: IAPProductType;
  price: StoreConfigPriceVO;
}
