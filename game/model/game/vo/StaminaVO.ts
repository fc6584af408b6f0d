/** How energy refills. Durations are milliseconds. */
export interface StaminaVO {
  maxStamina: number;
  /** The energy that the next refill adds. */
  nextStamina: number;
  staminaRegenerationTime: number;
  /** Time left until the next refill. */
  staminaTimer: number;
}
