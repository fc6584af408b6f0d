/*
 * Unsubscribes from push notifications if their proxy is found, and does nothing otherwise.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { PushNotificationProxy } from '#game/model/monitoring/PushNotificationProxy';

export class UnsubscribePushNotificationCommand extends SimpleCommand {
  execute(): void {
    this.facade.findProxy(PushNotificationProxy)?.unsubscribe();
  }
}
