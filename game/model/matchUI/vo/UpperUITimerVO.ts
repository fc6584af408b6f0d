export interface UpperUITimerVO {
  startTs: number;
  endTs: number;
  /** A training match has no clock. */
  tutorial: boolean;
}
