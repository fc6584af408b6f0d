import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { UserInputProxy } from '#game/model/ui/UserInputProxy';

/** Base of the commands that answer a tap: the work is done only if no input block refuses the notification. */
export abstract class UserInputCommand<Body = unknown> extends SimpleCommand<Body> {
  execute(notification: Notification<Body>): void {
    if (this.canMakeInput(notification.name)) this.handledExecute(notification);
    else this.handleExecuteFail(notification);
  }

  protected abstract handledExecute(notification: Notification<Body>): void;

  /** By default a refused tap is simply lost. */
  protected handleExecuteFail(_notification: Notification<Body>): void {}

  protected canMakeInput(name: string): boolean {
    return this.facade.retrieveProxy(UserInputProxy).isNotificationAllowed(name);
  }
}
