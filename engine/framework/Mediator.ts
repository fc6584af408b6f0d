import type { BodyOf, Notification } from './Notification';
import { Notifier } from './Notifier';

export interface Interest {
  readonly name: string;
  readonly handle: (notification: Notification) => void;
}

/** One row of a mediator's `interests`. */
export function on<Name extends string>(name: Name, handler: (body: BodyOf<Name>, type?: string) => void): Interest {
  return { name, handle: ({ body, type }) => handler(body as BodyOf<Name>, type) };
}

/** Links a view to the application: notifications become calls on the view, view events become notifications. */
export class Mediator<View = unknown> extends Notifier {
  private rows?: readonly Interest[];

  constructor(
    readonly mediatorName: string,
    readonly viewComponent: View,
  ) {
    super();
  }

  /** Read once, when the mediator is registered. */
  listNotificationInterests(): string[] {
    this.rows = this.interests();
    return this.rows.map(({ name }) => name);
  }

  handleNotification(notification: Notification): void {
    for (const { name, handle } of this.rows ?? []) if (name === notification.name) handle(notification);
  }

  onRegister(): void {}

  onRemove(): void {}

  /** What it listens to and how it answers. A subclass adds to `super.interests()`; rows of one name run in order. */
  protected interests(): Interest[] {
    return [];
  }
}
