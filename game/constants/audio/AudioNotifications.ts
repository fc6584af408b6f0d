/**
 * Names the notification for restoring audio settings, without declaring a body.
 */
export const AudioNotifications = {
  RESTORE_USER_SETTINGS: 'audioRestoreUserSettings',
} as const;
