import type { Notification } from './Notification';
import { Notifier } from './Notifier';

/** Links a view to the application: notifications become calls on the view, view events become notifications. */
export class Mediator<View = unknown> extends Notifier {
  constructor(
    readonly mediatorName: string,
    readonly viewComponent: View,
  ) {
    super();
  }

  /** Read once, when the mediator is registered. */
  listNotificationInterests(): string[] {
    return [];
  }

  handleNotification(_notification: Notification): void {}

  onRegister(): void {}

  onRemove(): void {}
}
