export const GroupPlayoffNotifications = {
  HANDLE_RESPONSE: 'groupPlayoffNotificationsHandleRepsonse',
  HANDLE_ERROR: 'groupPlayoffNotificationsHandleError',
  HANDLE_GROUP_RESPONSE: 'groupPlayoffNotificationsHandleGroupRepsonse',
} as const;
