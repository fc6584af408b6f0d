export interface GoldenBootPassVO {
  isActive: boolean;
  price: string;
  paymentsAvailable: boolean;
  /** The fraction that the pass adds to energy refills. */
  refillBonus: number;
}
