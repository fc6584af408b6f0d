/** The proxy names of the periodic timers, in the order in which they are told of a scene change. */
export const TimerNames = {
  MATCH: 'matchTimer',
  SEGMENT: 'segmentTimer',
  SEASON: 'seasonTimer',
  STAMINA: 'staminaTimer',
  TUTORIAL_SESSION_CHECK: 'tutorialSessionCheck',
} as const;
