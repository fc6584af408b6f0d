import type { PurchaseState } from '#game/constants/store/PurchaseState';

/** A purchase to validate. One made with gold has neither token nor receipt. */
export interface PurchaseTransactionVO {
  state: PurchaseState;
  /** The product's id. */
  skuId: string;
  token?: string;
  receipt?: string;
  transactionId?: string;
}
