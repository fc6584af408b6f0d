/**
 * Names the messages that set up push notifications and end the subscription.
 */
export const PushNotificationNotifications = {
  INIT: 'pushNotificationInit',
  UNSUBSCRIBE: 'pushNotificationUnsubscribe',
} as const;
