export interface DailyBonusReshootPriceVO {
  /** In gold; null when no further shot is offered. */
  cost: number | null;
  /** The player can pay it. */
  available: boolean;
}
