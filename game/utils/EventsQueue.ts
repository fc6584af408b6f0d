import type { Timer } from '#engine/core/Clock';
import { engine } from '#engine/core/Engine';
import { Event } from './Event';
import { EventDispatcher } from './EventDispatcher';

interface QueuedCallback {
  readonly callback: () => void;
}

/** Pairs named triggers with the callbacks that wait for them, whichever comes first. */
export class EventsQueue extends EventDispatcher {
  /** A wait has run out. Its callback still waits: the listener decides what becomes of it. */
  static readonly EVENT_TIME_OUT = 'timeout';

  private readonly _callbackMap = new Map<string, QueuedCallback>();
  /** The names that are waited for, oldest first. */
  private readonly _eventQueue = new Set<string>();
  private readonly _timers = new Map<string, Timer>();
  /** The triggers that came before their callback. */
  private readonly _emittedEventsSet = new Set<string>();

  /** @param timeout in milliseconds; 0 for none */
  addCallback(name: string, record: QueuedCallback, timeout = 0): void {
    if (this._emittedEventsSet.delete(name)) {
      console.log(`Activating ${record.callback.name}`);
      record.callback();
      return;
    }
    console.log(`Adding callback ${record.callback.name}`);
    this.forget(name);
    this._eventQueue.add(name);
    this._callbackMap.set(name, record);
    const timeOut = () => this.dispatchEvent(new Event(EventsQueue.EVENT_TIME_OUT));
    if (timeout) this._timers.set(name, engine.clock.after(timeout, timeOut));
  }

  triggerEvent(name: string): void {
    const record = this._callbackMap.get(name);
    if (!record) {
      console.log(`Adding event ${name}`);
      this._emittedEventsSet.add(name);
      return;
    }
    console.log(`Triggering ${record.callback.name}`);
    this.forget(name);
    record.callback();
  }

  /** Takes the oldest name out of the waiting order. Its callback can still be triggered. */
  shiftEvent(): string | undefined {
    const [oldest] = this._eventQueue;
    this._eventQueue.delete(oldest);
    return oldest;
  }

  /** The listeners stay. */
  clear(): void {
    for (const name of this._callbackMap.keys()) this.forget(name);
    this._emittedEventsSet.clear();
  }

  private forget(name: string): void {
    this._timers.get(name)?.cancel();
    this._timers.delete(name);
    this._callbackMap.delete(name);
    this._eventQueue.delete(name);
  }
}
