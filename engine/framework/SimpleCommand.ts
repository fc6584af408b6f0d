import type { Bodies, BodyOf, Notification } from './Notification';
import { Notifier } from './Notifier';

/** Answers one notification name. A new object is made for each notification, so it keeps no state. */
export abstract class SimpleCommand<Body = unknown> extends Notifier {
  abstract execute(notification: Notification<Body>): void;
}

/** `execute` is written as a field, since the compiler checks a method's parameters only loosely. */
export type CommandClass<Body> = new () => { execute: (notification: Notification<Body>) => void };

/** A command that reads a body stands only under a name that carries it. */
type CommandRow =
  | { [Name in keyof Bodies]: readonly [name: Name, command: CommandClass<BodyOf<Name>>] }[keyof Bodies]
  | readonly [name: string, command: CommandClass<unknown>];

/** A feature's commands, in the order in which they are registered. */
export type CommandList = readonly CommandRow[];
