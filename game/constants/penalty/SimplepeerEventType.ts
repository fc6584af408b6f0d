/** The events of the peer link: two of its own, and the four messages that travel on it. */
export const SimplepeerEventType = {
  CONNECTION: 'connection',
  ERROR: 'error',
  PENALTY_READY: 'penaltyReady',
  PENALTY_START: 'penaltyStart',
  PENALTY_RESULT: 'penaltyResult',
  PENALTY_STRIKE_TARGET_SELECTED: 'penaltyStrikeTargetSelected',

  /** Whether the shoot-out waits for that message. */
  isTrigger: (name: string): boolean => ['penaltyReady', 'penaltyStart', 'penaltyResult'].includes(name),
} as const;
