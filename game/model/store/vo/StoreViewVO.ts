import type { PersonalOfferViewVO } from './PersonalOfferViewVO';
import type { StoreProductViewVO } from './StoreProductViewVO';

export interface StoreViewVO {
  /** The gold tab. */
  commonProducts: StoreProductViewVO[];
  /** The energy tab. */
  internalProducts: StoreProductViewVO[];
  personalOffer?: PersonalOfferViewVO;
}
