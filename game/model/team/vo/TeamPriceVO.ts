/** A price in gold. */
export interface TeamPriceVO {
  price: number;
  /** By the balance at the moment the record was made. */
  affordable: boolean;
}
