/** A group of products. */
export interface StoreBlockVO {
  /** Unique over common and internal blocks together. */
  id: number;
  type?: number;
}
