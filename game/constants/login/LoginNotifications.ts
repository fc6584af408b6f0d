export const LoginNotifications = {
  SOCIAL_PLATFORM_SELECTED: 'socialPlatformSelected',
  SERVER_LOGIN_COMPLETED: 'serverLoginCompleted',
} as const;
