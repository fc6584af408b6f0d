/*
 * One group of products as configured; any field may be missing, and the product list may hold
 * nulls.
 */
import type { StoreConfigProductVO } from './StoreConfigProductVO';

export interface StoreConfigBlockVO {
  id?: number;
  type?: number;
  products?: (StoreConfigProductVO | null)[];
}
