import { ModelAction } from './ModelAction';

/** Sends each notification with the body at the same position, if the predicate holds when the step runs. */
export class ConditionalNotificationModelAction extends ModelAction {
  constructor(
    private readonly _predicate: () => boolean,
    private readonly _notifications: readonly string[],
    private readonly _bodies: readonly unknown[],
  ) {
    super();
  }

  override execute(): void {
    if (this._predicate()) {
      for (const [index, name] of this._notifications.entries()) this.sendNotification(name, this._bodies[index]);
    }
    this.makeCompleteCallback();
  }
}
