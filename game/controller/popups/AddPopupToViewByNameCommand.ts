/*
 * Sends the name it receives on as ADD_POPUP_TO_VIEW, unchanged, so from here on the popup is
 * known by name alone.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { PopupsNotifications } from '#game/constants/popups/PopupsNotifications';

export class AddPopupToViewByNameCommand extends SimpleCommand<string> {
  execute({ body: name }: Notification<string>): void {
    this.sendNotification(PopupsNotifications.ADD_POPUP_TO_VIEW, name);
  }
}
