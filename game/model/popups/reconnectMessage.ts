/*
 * Builds the popup that asks for a reload. It is urgent, so it replaces the open popups, and it
 * stays off the canvas so that a loading overlay cannot hide it.
 */
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { I18n } from '#game/utils/I18n';
import { MessagePopupVO } from './MessagePopupVO';

/** The message for a failure that only a reload mends. */
export function createReconnectMessage(): MessagePopupVO {
  return new MessagePopupVO({
    title: I18n.get('popup.reconnect.title'),
    text: I18n.get('popup.reconnect.text'),
    buttonText: I18n.get('popup.reconnect.button'),
    okNotification: ApplicationNotifications.RELOAD_APPLICATION,
    addToCanvas: false,
    urgent: true,
  });
}
