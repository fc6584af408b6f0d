import { shielded } from './faults';

/** Any function may listen; it states the arguments of its event in its own signature. */
export type Handler = (...args: never[]) => void;

interface Listener {
  readonly handler: Handler;
  readonly owner: object | undefined;
  readonly once: boolean;
  removed: boolean;
}

/**
 * Synchronous events by name. A handler runs with its owner as `this` and is held once per owner.
 * One added during an emit first hears the next; one removed during an emit is not called any more.
 */
export class Emitter {
  private readonly listeners = new Map<string, readonly Listener[]>();

  get count(): number {
    return [...this.listeners.values()].flat().length;
  }

  on(type: string, handler: Handler, owner?: object): void {
    this.add(type, { handler, owner, once: false, removed: false });
  }

  once(type: string, handler: Handler, owner?: object): void {
    this.add(type, { handler, owner, once: true, removed: false });
  }

  /** Without a handler, removes every listener of the type. */
  off(type: string, handler?: Handler, owner?: object): void {
    this.remove(type, (listener) => !handler || (listener.handler === handler && listener.owner === owner));
  }

  offOwner(owner: object): void {
    for (const type of this.listeners.keys()) this.remove(type, (listener) => listener.owner === owner);
  }

  clear(): void {
    for (const type of this.listeners.keys()) this.off(type);
  }

  has(type: string): boolean {
    return this.listeners.has(type);
  }

  emit(type: string, ...args: unknown[]): void {
    const listeners = this.listeners.get(type);
    if (listeners) for (const listener of listeners) this.call(type, listener, args);
  }

  /** As `emit`, within a frame: a listener that throws does not stop those after it. */
  emitShielded(type: string, ...args: unknown[]): void {
    for (const listener of this.listeners.get(type) ?? []) shielded(() => this.call(type, listener, args));
  }

  private call(type: string, listener: Listener, args: unknown[]): void {
    if (listener.removed) return;
    if (listener.once) this.remove(type, (other) => other === listener);
    Reflect.apply(listener.handler, listener.owner, args);
  }

  private add(type: string, listener: Listener): void {
    const listeners = this.listeners.get(type) ?? [];
    if (listeners.some(({ handler, owner }) => handler === listener.handler && owner === listener.owner)) return;
    this.listeners.set(type, [...listeners, listener]);
  }

  private remove(type: string, matches: (listener: Listener) => boolean): void {
    const listeners = this.listeners.get(type) ?? [];
    for (const listener of listeners) listener.removed ||= matches(listener);
    const rest = listeners.filter(({ removed }) => !removed);
    if (rest.length > 0) this.listeners.set(type, rest);
    else this.listeners.delete(type);
  }
}
