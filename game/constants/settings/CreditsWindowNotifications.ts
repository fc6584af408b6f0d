/**
 * Names the start of the credits window's scenario and the creation of its view.
 */
export const CreditsWindowNotifications = {
  START_SCENARIO: 'creditsWindowNotificationsStartScenario',
  CREATE_VIEW: 'creditsWindowNotificationsCreateView',
} as const;
