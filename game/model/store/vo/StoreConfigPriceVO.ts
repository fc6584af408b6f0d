/** A product with a `gold` price is bought with gold, any other with real money. */
export interface StoreConfigPriceVO {
  usd?: number;
  gold?: number;
}
