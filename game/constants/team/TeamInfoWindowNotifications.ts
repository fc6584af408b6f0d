export const TeamInfoWindowNotifications = {
  CREATE_VIEW: 'teamInfoWindowCreateView',
  START_SCENARIO: 'teamInfoWindowStartScenario',
} as const;
