import type { GamePassProductConfigVO } from './GamePassProductConfigVO';
import type { StoreConfigBlockVO } from './StoreConfigBlockVO';
import type { StoreConfigProductVO } from './StoreConfigProductVO';

export interface GetStoreConfigResponseVO {
  /** Bought with real money. */
  commonBlocks: StoreConfigBlockVO[];
  /** Bought with gold. */
  internalBlocks: StoreConfigBlockVO[];
  allPersonalOffers: (StoreConfigProductVO | null)[];
  /** The offer to show now. */
  personalOffer: StoreConfigProductVO | null;
  gamePassProducts: (GamePassProductConfigVO | null)[];
  /** The discount of the running sale in per cent, missing when there is no sale. */
  promotion?: number | null;
  promotionEndTs?: number;
}
