/*
 * Ties the feature response to its body, an array of features; an empty array fits too.
 */
import type { FeatureVO } from '#game/model/feature/vo/FeatureVO';

export const FeatureNotifications = {
  HANDLE_RESPONSE: 'featureLevelsHandleResponse',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [FeatureNotifications.HANDLE_RESPONSE]: FeatureVO[];
  }
}
