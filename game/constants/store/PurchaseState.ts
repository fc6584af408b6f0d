/**
 * Numbers the purchase states from 0; PURCHASED is falsy, so a truth test would miss it.
 */
export enum PurchaseState {
  PURCHASED = 0,
  CANCELED = 1,
  PENDING = 2,
}
