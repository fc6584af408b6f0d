export interface DailyBonusMixTargetVO {
  /** Continued when the mix has ended. */
  scenario: string;
  /** A new ball comes in meanwhile. */
  playBall: boolean;
}
