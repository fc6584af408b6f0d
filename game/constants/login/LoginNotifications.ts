/*
 * Names two messages of the login process; a platform selection carries the platform, while
 * `SERVER_LOGIN_COMPLETED` has no body type here.
 */
import type { SocialPlatformType } from '#game/constants/social/SocialPlatformType';

export const LoginNotifications = {
  SOCIAL_PLATFORM_SELECTED: 'socialPlatformSelected',
  SERVER_LOGIN_COMPLETED: 'serverLoginCompleted',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [LoginNotifications.SOCIAL_PLATFORM_SELECTED]: SocialPlatformType;
  }
}
