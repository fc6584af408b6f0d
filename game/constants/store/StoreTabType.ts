/**
 * Numbers the two store tabs from 1, so neither is falsy.
 */
export enum StoreTabType {
  STAMINA = 1,
  GOLD = 2,
}
