/*
 * Closes one popup by name, in the view and in the queue.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { PopupsNotifications } from '#game/constants/popups/PopupsNotifications';
import { PopupsManagerProxy } from '#game/model/popups/PopupsManagerProxy';

export class RemovePopupMediatorByNameCommand extends SimpleCommand<string> {
  execute({ body: name }: Notification<string>): void {
    // The view lets go first, because taking the name off the queue can bring the next waiting
    // popup on screen.
    this.sendNotification(PopupsNotifications.REMOVE_POPUP_FROM_VIEW, name);
    this.facade.retrieveProxy(PopupsManagerProxy).removePopup(name);
  }
}
