export interface SeasonInfoVO {
  seasonNumber: number;
  startTime: number;
  seasonDuration: number;
  /** Milliseconds, lowered in place by the season clock. */
  timeLeft: number;
}
