/** The energy bar. */
export interface StaminaViewVO {
  current: number;
  max: number;
  /** What the next refill adds. */
  regenerationValue: number;
}
