/*
 * Carries a name and an optional payload to listeners, along with the dispatcher that `setTarget`
 * recorded last.
 */
import type { EventDispatcher } from './EventDispatcher';

export class Event<Data = unknown> {
  readonly data: Data;
  private dispatcher: EventDispatcher | undefined;

  constructor(
    readonly name: string,
    data?: Data,
  ) {
    // Without data this is undefined, whatever `Data` says.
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
