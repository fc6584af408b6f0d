/**
 * Names the match info window's notifications, with no body types declared.
 */
export const MatchInfoWindowNotifications = {
  CREATE_VIEW: 'matchInfoWindowCreateView',
  START_SCENARIO: 'matchInfoWindowStartScenario',
  SET_LOCKED: 'matchInfoWindowSetLocked',
} as const;
