export interface SaleWindowViewVO {
  promotionEndTs: number;
  /** In per cent. */
  promotionValue: number;
}
