/*
 * Names the request to open a message popup and the report that it has loaded; both carry a
 * `MessagePopupVO`.
 */
import type { MessagePopupVO } from '#game/model/popups/MessagePopupVO';

export const MessagePopupNotifications = {
  OPEN: 'loadMessagePopup',
  LOADED: 'messagePopupLoadCompleted',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [MessagePopupNotifications.OPEN]: MessagePopupVO;
    [MessagePopupNotifications.LOADED]: MessagePopupVO;
  }
}
