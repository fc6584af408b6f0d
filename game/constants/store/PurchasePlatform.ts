/**
 * Numbers the purchase platforms from 0; GOOGLE is falsy, so compare by value.
 */
export enum PurchasePlatform {
  GOOGLE = 0,
  APPLE = 1,
}
