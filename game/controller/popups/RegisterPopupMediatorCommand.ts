/*
 * Registers a popup's mediator and puts its name in the queue of PopupsManagerProxy.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { PopupsNotifications } from '#game/constants/popups/PopupsNotifications';
import { PopupsManagerProxy } from '#game/model/popups/PopupsManagerProxy';
import type { PopupMediator } from '#game/view/mediators/popups/PopupMediator';

export class RegisterPopupMediatorCommand extends SimpleCommand<PopupMediator> {
  execute({ body: mediator }: Notification<PopupMediator>): void {
    // The queue holds just the name, so the mediator is registered first and can be found once the
    // popup's turn comes.
    this.sendNotification(PopupsNotifications.REGISTER_POPUP_MEDIATOR, mediator);
    this.facade.retrieveProxy(PopupsManagerProxy).addPopupToQueue(mediator.mediatorName);
  }
}
