import { facade } from './Facade';
import type { NotificationArguments } from './Notification';

/** Base of everything that talks to the rest of the application through the facade. */
export class Notifier {
  protected readonly facade = facade;

  sendNotification<Name extends string>(name: Name, ...rest: NotificationArguments<Name>): void {
    this.facade.sendNotification(name, ...rest);
  }
}
