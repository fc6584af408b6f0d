import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { UIProxy } from '#game/model/ui/UIProxy';

/** Drops the top binding, whichever screen made it. */
export class UnbindCloseButtonNotificationCommand extends SimpleCommand {
  execute(): void {
    // The pop comes before the notification, because the visibility is worked out from what
    // UIProxy holds at that moment.
    this.facade.retrieveProxy(UIProxy).closeButtonContextStack.pop();
    this.sendNotification(UINotifications.UPDATE_CLOSE_BUTTON_VISIBILITY);
  }
}
