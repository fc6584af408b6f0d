/**
 * Names the admin test event by a string of its own.
 */
export const AdminNotifications = {
  TEST: 'adminTest',
} as const;
