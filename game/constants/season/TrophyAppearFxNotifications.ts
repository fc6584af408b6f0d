/**
 * Names the start, view creation and animation steps of the trophy appear effect.
 */
export const TrophyAppearFxNotifications = {
  START_SCENARIO: 'trophyAppearFxStartScenario',
  CREATE_VIEW: 'trophyAppearFxCreateView',
  PLAY_ANIMATION: 'trophyAppearFxPlayAnimation',
} as const;
