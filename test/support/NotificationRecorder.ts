import { facade } from '#engine/framework/Facade';
import type { Notification } from '#engine/framework/Notification';

/** Records every notification from its creation on, in the order of sending. */
export class NotificationRecorder {
  readonly sent: Notification[] = [];
  readonly stop = facade.spy((notification) => this.sent.push(notification));

  get names(): string[] {
    return this.sent.map(({ name }) => name);
  }

  /** The recorded names that are among the given ones: the order of a flow without its noise. */
  only(...names: string[]): string[] {
    return this.names.filter((name) => names.includes(name));
  }

  bodiesOf<Body = unknown>(name: string): Body[] {
    return this.sent.filter((notification) => notification.name === name).map(({ body }) => body as Body);
  }

  clear(): void {
    this.sent.length = 0;
  }
}
