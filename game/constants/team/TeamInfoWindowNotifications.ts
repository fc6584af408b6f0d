/**
 * Names the scenario start and view creation of the team info window; both carry a string.
 */
export const TeamInfoWindowNotifications = {
  CREATE_VIEW: 'teamInfoWindowCreateView',
  START_SCENARIO: 'teamInfoWindowStartScenario',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [TeamInfoWindowNotifications.CREATE_VIEW]: string;
    [TeamInfoWindowNotifications.START_SCENARIO]: string;
  }
}
