/*
 * Names the notifications that bring group and play-off data, and declares the bodies of the two
 * responses. HANDLE_ERROR has no body type here, unlike its counterpart for cups.
 */
import type { GroupPlayoffVO } from '#game/model/cup/vo/GroupPlayoffVO';
import type { LeaderboardRoomVO } from '#game/model/leaderboard/vo/LeaderboardRoomVO';

export const GroupPlayoffNotifications = {
  HANDLE_RESPONSE: 'groupPlayoffNotificationsHandleRepsonse',
  HANDLE_ERROR: 'groupPlayoffNotificationsHandleError',
  HANDLE_GROUP_RESPONSE: 'groupPlayoffNotificationsHandleGroupRepsonse',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    /**
     * May be null, so listeners test it first; the single group's response below may not.
     */
    [GroupPlayoffNotifications.HANDLE_RESPONSE]: GroupPlayoffVO | null;
    [GroupPlayoffNotifications.HANDLE_GROUP_RESPONSE]: LeaderboardRoomVO;
  }
}
