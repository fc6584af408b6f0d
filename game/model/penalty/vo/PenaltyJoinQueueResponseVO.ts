export interface PenaltyJoinQueueResponseVO {
  /** The balance after paying the stake. */
  stamina: number;
  timeToStaminaUpdate: number;
}
