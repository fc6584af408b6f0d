import type { DataOf, Event } from './Event';

type EventHandler<Data = unknown> = (event: Event<Data>) => void;

type HandlersByContext = Map<object | undefined, Set<EventHandler<never>>>;

/** Synchronous events by name. A handler runs with its context as `this` and is held once per name and context. */
export class EventDispatcher {
  private readonly eventListeners = new Map<string, HandlersByContext>();

  addEventListener<Name extends string>(name: Name, handler: EventHandler<DataOf<Name>>, context?: object): void {
    const contexts: HandlersByContext = this.eventListeners.get(name) ?? new Map();
    this.eventListeners.set(name, contexts);
    contexts.set(context, (contexts.get(context) ?? new Set()).add(handler));
  }

  removeEventListener<Name extends string>(name: Name, handler: EventHandler<DataOf<Name>>, context?: object): void {
    const contexts = this.eventListeners.get(name);
    const handlers = contexts?.get(context);
    handlers?.delete(handler);
    if (handlers?.size === 0) contexts?.delete(context);
  }

  /** A dispatch under way still reaches its remaining handlers. */
  removeAllEventListeners(): void {
    this.eventListeners.clear();
  }

  /** Contexts are visited in the order of their arrival, also those that arrive during the dispatch. */
  dispatchEvent(event: Event<unknown>): void {
    event.setTarget(this);
    // A context that leaves and listens again inside its own handler must not be called for ever.
    const visited = new Set<object | undefined>();
    for (const [context, handlers] of this.eventListeners.get(event.name) ?? []) {
      if (visited.has(context)) continue;
      visited.add(context);
      for (const handler of [...handlers]) if (handlers.has(handler)) Reflect.apply(handler, context, [event]);
    }
  }
}
