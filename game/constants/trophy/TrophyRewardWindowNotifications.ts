/**
 * Names the trophy reward window's scenario start and window creation, without payload types.
 */
export const TrophyRewardWindowNotifications = {
  START_SCENARIO: 'trophyRewardStartScenario',
  CREATE_WINDOW: 'trophyRewardCreateWindow',
} as const;
