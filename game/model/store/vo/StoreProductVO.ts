import type { StoreConfigProductVO } from './StoreConfigProductVO';

/** One product of the catalogue. */
export interface StoreProductVO extends Omit<StoreConfigProductVO, 'price'> {
  /** A personal offer is in no block. */
  blockId?: number;
  /** Bought with gold. */
  isInternalProduct: boolean;
  priceText: string;
  /** In gold for an internal product, else in dollars. */
  priceValue?: number;
}
