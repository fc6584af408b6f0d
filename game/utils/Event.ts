import type { EventDispatcher } from './EventDispatcher';

declare const DATA: unique symbol;

/** The name of an event with data. The type exists for the compiler only: at run time it is the plain text. */
export type EventName<Data> = string & { readonly [DATA]: readonly [Data] };

/** The name of an event without data. */
export type SignalName = string & { readonly [DATA]?: never };

export type DataOf<Name extends string> = Name extends EventName<infer Data> ? Data : undefined;

/** The names of the events whose data will do as a `Data`. */
export type EventGiving<Data> = EventName<Data> | (undefined extends Data ? SignalName : never);

export const eventName = <Data>(name: string) => name as EventName<Data>;

export class Event<Data = undefined> {
  readonly data: Data;
  private dispatcher: EventDispatcher | undefined;

  constructor(name: SignalName);
  constructor(name: EventName<Data>, data: NoInfer<Data>);
  constructor(
    readonly name: string,
    data?: Data,
  ) {
    this.data = data as Data;
  }

  /** Who dispatched the event last. */
  get target(): EventDispatcher | undefined {
    return this.dispatcher;
  }

  setTarget(dispatcher: EventDispatcher): void {
    this.dispatcher = dispatcher;
  }
}
