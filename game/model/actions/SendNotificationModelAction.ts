import { ModelAction } from './ModelAction';

/** Completes once every receiver has run. Without a name it only fills its place in the list. */
export class SendNotificationModelAction extends ModelAction {
  constructor(
    readonly name: string | undefined,
    readonly body?: unknown,
  ) {
    super();
  }

  override run(): void {
    if (this.name) this.sendNotification(this.name, this.body);
    this.makeCompleteCallback();
  }
}
