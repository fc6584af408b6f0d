/**
 * Tells which product a validated purchase was for and whether it still has to be consumed.
 */
export interface PurchaseValidationResponseVO {
  needToConsume: boolean;
  productId: string;
  instantGamesToken?: string;
}
