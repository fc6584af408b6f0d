/**
 * Names the two notifications that start the penalty info window's scenario and create its view.
 */
export const PenaltyInfoWindowNotifications = {
  START_SCENARIO: 'penaltyInfoWindowStartScenario',
  CREATE_VIEW: 'penaltyInfoWindowCreateView',
} as const;
