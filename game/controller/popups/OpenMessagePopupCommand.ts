/*
 * Builds the message popup from its loaded prefab and hands it to OPEN_POPUP. The message is split
 * on the way: the view logic gets all of it to show, while the mediator gets the notifications to
 * send and the persistent and urgent flags.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { PopupsNotifications } from '#game/constants/popups/PopupsNotifications';
import { AssetsLoaderProxy } from '#game/model/assets/AssetsLoaderProxy';
import type { MessagePopupVO } from '#game/model/popups/MessagePopupVO';
import { MessagePopupMediator } from '#game/view/mediators/popups/MessagePopupMediator';
import { MessagePopupViewLogic } from '#game/view/vl/popups/MessagePopupViewLogic';

export class OpenMessagePopupCommand extends SimpleCommand<MessagePopupVO> {
  execute({ body: message }: Notification<MessagePopupVO>): void {
    const prefab = this.facade.retrieveProxy(AssetsLoaderProxy).getPrefab(AssetsNames.MESSAGE_POPUP);
    // A failure that repeats must not swap the button under the player's finger.
    if (!prefab || this.facade.retrieveMediator(MessagePopupMediator)?.isUrgent) return;
    // Other popups are closed before this one is queued, so an urgent message does not wait behind
    // them. In the reverse order the closing loop would take the new popup down too.
    if (message.urgent) this.sendNotification(PopupsNotifications.CLOSE_ALL_POPUPS);
    const mediator = new MessagePopupMediator(new MessagePopupViewLogic(prefab.instantiate(), message), {
      okNotification: message.okNotification,
      okBody: message.okNotificationBody,
      secondaryNotification: message.secondaryNotification,
      secondaryBody: message.seconadryNotificationBody,
      closeNotification: message.closeButtonNotification,
      persistent: message.persistent,
      urgent: message.urgent,
    });
    this.sendNotification(PopupsNotifications.OPEN_POPUP, mediator);
  }
}
