/*
 * Names the quick match notifications for a response, an announcement and a joining player, and
 * types their bodies. Two of the bodies are looked up in `ServerEvents`, so they follow that map
 * when it changes.
 */
import type { ServerEvents } from '#game/model/network/wire/socket';
import type { QuickMatchGeneralResponseVO } from '#game/model/quickMatch/vo/QuickMatchGeneralResponseVO';

export const QuickMatchNotifications = {
  HANDLE_RESPONSE: 'quickMatchNotificationsHandleResponse',
  HANDLE_NEW_ANNOUNCEMENT: 'quickMatchNotificationsHandleNewAnnouncement',
  PLAYER_JOINED: 'quickMatchNotificationsPlayerJoined',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    /**
     * Null is a legal response, so handlers must test for it first.
     */
    [QuickMatchNotifications.HANDLE_RESPONSE]: QuickMatchGeneralResponseVO | null;
    [QuickMatchNotifications.HANDLE_NEW_ANNOUNCEMENT]: ServerEvents['contestQuickMatchAnnouncement'];
    [QuickMatchNotifications.PLAYER_JOINED]: ServerEvents['quickMatchPlayerJoined'];
  }
}
