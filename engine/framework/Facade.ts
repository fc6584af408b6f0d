import type { Mediator } from './Mediator';
import type { ModelProxy } from './ModelProxy';
import type { BodyOf, Notification, NotificationArguments } from './Notification';
import type { CommandClass, CommandList } from './SimpleCommand';

/** A class whose one instance is registered under its `NAME`; looking it up by class keeps the type. */
export type NamedClass<T> = { readonly NAME: string; readonly prototype: T };
type Key<T> = NamedClass<T> | string;
type Listener = (notification: Notification) => void;

interface Receiver {
  /** Absent on the one receiver that runs the name's command. */
  readonly mediator?: Mediator;
  readonly receive: Listener;
}

const nameOf = (key: Key<unknown>): string => (typeof key === 'string' ? key : key.NAME);

/** The meeting point of commands, proxies and mediators. Delivery is synchronous and in order of registration. */
export class Facade {
  private readonly commands = new Map<string, CommandClass<never>>();
  private readonly proxies = new Map<string, ModelProxy>();
  private readonly mediators = new Map<string, Mediator>();
  // Lists are replaced, never changed, so a delivery under way keeps the receivers it started with.
  private readonly receivers = new Map<string, readonly Receiver[]>();
  private readonly spies = new Set<Listener>();

  /** Commands and mediators, once for each name that they hear. */
  get receiverCount(): number {
    return [...this.receivers.values()].flat().length;
  }

  sendNotification<Name extends string>(name: Name, ...rest: NotificationArguments<Name>): void;
  sendNotification(name: string, body?: unknown, type?: string): void {
    const notification: Notification = { name, body, type };
    for (const spy of this.spies) spy(notification);
    for (const receiver of this.receivers.get(name) ?? []) receiver.receive(notification);
  }

  /** A later command for a name takes the earlier one's place among the receivers. */
  registerCommand<Name extends string>(name: Name, command: CommandClass<BodyOf<Name>>): void {
    if (!this.commands.has(name)) this.addReceiver(name, { receive: (notification) => this.runCommand(notification) });
    this.commands.set(name, command);
  }

  registerCommands(list: CommandList): void {
    for (const [name, command] of list) this.registerCommand<string>(name, command as CommandClass<unknown>);
  }

  hasCommand(name: string): boolean {
    return this.commands.has(name);
  }

  removeCommand(name: string): void {
    if (this.commands.delete(name)) this.removeReceiver(name, undefined);
  }

  /** A later proxy of that name takes the earlier one's place. */
  registerProxy(proxy: ModelProxy): void {
    this.findProxy(proxy.proxyName)?.onRemove();
    this.proxies.set(proxy.proxyName, proxy);
    proxy.onRegister();
  }

  /** For proxies that always exist. Those of some builds or moments only are asked for with `findProxy`. */
  retrieveProxy<T extends ModelProxy>(key: Key<T>): T {
    const proxy = this.findProxy(key);
    if (!proxy) throw new Error(`No proxy is registered as "${nameOf(key)}"`);
    return proxy;
  }

  findProxy<T extends ModelProxy>(key: Key<T>): T | undefined {
    return this.proxies.get(nameOf(key)) as T | undefined;
  }

  /** In the order of their registration. */
  listProxies(): ModelProxy[] {
    return [...this.proxies.values()];
  }

  hasProxy(key: Key<ModelProxy>): boolean {
    return this.proxies.has(nameOf(key));
  }

  removeProxy(key: Key<ModelProxy>): void {
    const proxy = this.findProxy(key);
    this.proxies.delete(nameOf(key));
    proxy?.onRemove();
  }

  /** Does nothing when the name is in use. */
  registerMediator(mediator: Mediator): void {
    if (this.mediators.has(mediator.mediatorName)) return;
    this.mediators.set(mediator.mediatorName, mediator);
    const receiver: Receiver = { mediator, receive: (notification) => mediator.handleNotification(notification) };
    for (const name of new Set(mediator.listNotificationInterests())) this.addReceiver(name, receiver);
    mediator.onRegister();
  }

  retrieveMediator<T extends Mediator>(key: Key<T>): T | undefined {
    return this.mediators.get(nameOf(key)) as T | undefined;
  }

  /** In the order of their registration. */
  listMediators(): Mediator[] {
    return [...this.mediators.values()];
  }

  hasMediator(key: Key<Mediator>): boolean {
    return this.mediators.has(nameOf(key));
  }

  removeMediator(key: Key<Mediator>): void {
    const mediator = this.retrieveMediator(key);
    if (!mediator) return;
    for (const name of this.receivers.keys()) this.removeReceiver(name, mediator);
    this.mediators.delete(mediator.mediatorName);
    mediator.onRemove();
  }

  /** Sees every notification before its receivers do. Returns the function that ends the spying. */
  spy(listener: Listener): () => void {
    this.spies.add(listener);
    return () => this.spies.delete(listener);
  }

  /** Forgets everything without running a removal hook: the state of a program just launched. */
  reset(): void {
    for (const table of [this.commands, this.proxies, this.mediators, this.receivers, this.spies]) table.clear();
  }

  private runCommand(notification: Notification): void {
    const Command = this.commands.get(notification.name);
    if (Command) new Command().execute(notification as Notification<never>);
  }

  private addReceiver(name: string, receiver: Receiver): void {
    this.receivers.set(name, [...(this.receivers.get(name) ?? []), receiver]);
  }

  private removeReceiver(name: string, mediator: Mediator | undefined): void {
    const rest = this.receivers.get(name)?.filter((receiver) => receiver.mediator !== mediator);
    if (rest) this.receivers.set(name, rest);
  }
}

export const facade = new Facade();
