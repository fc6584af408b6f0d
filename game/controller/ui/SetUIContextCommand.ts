/*
 * Stores the body as the current UI context, then has the close button's visibility worked out
 * again, since that depends on the context.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { type UIContext, UIProxy } from '#game/model/ui/UIProxy';

export class SetUIContextCommand extends SimpleCommand<UIContext> {
  execute({ body: context }: Notification<UIContext>): void {
    // A missing body is stored as null, never as undefined.
    this.facade.retrieveProxy(UIProxy).currentContext = context ?? null;
    this.sendNotification(UINotifications.UPDATE_CLOSE_BUTTON_VISIBILITY);
  }
}
