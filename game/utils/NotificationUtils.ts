/*
 * Tells whether a notification topic is still live, given its start and the current time.
 */
import { PushNotificationType } from '#game/constants/monitoring/PushNotificationType';

const FIRST_DAY_LIFESPAN = 36 * 60 * 60 * 1000;

export class NotificationUtils {
  static getNotificationTopicLifespan(type: string): number {
    return type === PushNotificationType.FIRST_DAY_NOTIFICATION ? FIRST_DAY_LIFESPAN : 0;
  }

  static isTopicValid(type: string, now: number, start: number): boolean {
    // With a lifespan of 0, a topic counts only while its start is still ahead.
    return start + NotificationUtils.getNotificationTopicLifespan(type) > now;
  }
}
