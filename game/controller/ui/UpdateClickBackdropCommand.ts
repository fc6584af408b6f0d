/*
 * Passes the click backdrop data on under a second notification name, unchanged and without
 * storing it; an undefined body is forwarded as well.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { UINotifications } from '#game/constants/ui/UINotifications';
import type { ClickBackdropVO } from '#game/model/ui/ClickBackdropVO';

export class UpdateClickBackdropCommand extends SimpleCommand<ClickBackdropVO | undefined> {
  execute({ body }: Notification<ClickBackdropVO | undefined>): void {
    this.sendNotification(UINotifications.SET_CLICK_BACKDROP_DATA, body);
  }
}
