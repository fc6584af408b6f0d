/** A product as the platform's store lists it. */
export interface PurchaseProductVO {
  id: string;
  name: string;
  /** The store's own price text, in the player's currency. */
  priceValue: string;
  currencyCode: string;
}
