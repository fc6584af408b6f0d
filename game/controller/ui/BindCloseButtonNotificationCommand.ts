/*
 * Puts a new binding for the close button on top of the stack and has the button's visibility
 * updated.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { CloseButtonContextVO } from '#game/model/ui/CloseButtonContextVO';
import { UIProxy } from '#game/model/ui/UIProxy';

export class BindCloseButtonNotificationCommand extends SimpleCommand<CloseButtonContextVO | string> {
  execute({ body }: Notification<CloseButtonContextVO | string>): void {
    // A bare string is wrapped, so the stack holds context objects only.
    const binding = typeof body === 'string' ? new CloseButtonContextVO(body) : body;
    // Pushed before the update is sent, which can then take the new binding into account.
    this.facade.retrieveProxy(UIProxy).closeButtonContextStack.push(binding);
    this.sendNotification(UINotifications.UPDATE_CLOSE_BUTTON_VISIBILITY);
  }
}
