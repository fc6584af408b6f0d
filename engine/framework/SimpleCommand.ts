import type { Notification } from './Notification';
import { Notifier } from './Notifier';

/** Answers one notification name. A new object is made for each notification, so it keeps no state. */
export abstract class SimpleCommand<Body = unknown> extends Notifier {
  abstract execute(notification: Notification<Body>): void;
}

export type CommandClass = new () => SimpleCommand;

/** A feature's commands, in the order in which they are registered. */
export type CommandList = ReadonlyArray<readonly [notificationName: string, command: CommandClass]>;
