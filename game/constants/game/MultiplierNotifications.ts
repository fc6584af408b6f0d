/*
 * Names the multiplier's update events and types their bodies.
 */
import type { Color } from '#engine/math/Color';

export const MultiplierNotifications = {
  UPDATE: 'multiplierUpdate',
  MULTIPLIER_COLOR_UPDATED: 'multiplierColorUpdated',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [MultiplierNotifications.UPDATE]: boolean;
    /**
     * Undefined is a valid body here, besides a colour.
     */
    [MultiplierNotifications.MULTIPLIER_COLOR_UPDATED]: Color | undefined;
  }
}
