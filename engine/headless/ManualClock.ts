/*
 * Keeps time as a number that moves only in `advanceTo`, beside a set of pending timers that
 * `after` and `every` fill. The calendar is an epoch plus that time, so the date can change
 * without moving a timer.
 */
import type { Clock, Timer } from '../core/Clock';

interface Alarm {
  due: number;
  readonly period: number | undefined;
  readonly callback: () => void;
}

/** A clock that moves only when told to. */
export class ManualClock implements Clock {
  private time = 0;
  private readonly alarms = new Set<Alarm>();

  constructor(private epoch = Date.UTC(2030, 0, 1)) {}

  get timerCount(): number {
    return this.alarms.size;
  }

  now(): number {
    return this.time;
  }

  date(): number {
    return this.epoch + Math.round(this.time);
  }

  /** Sets the calendar, as a user may; no timer is touched. */
  setDate(date: number): void {
    this.epoch = date - Math.round(this.time);
  }

  after(milliseconds: number, callback: () => void): Timer {
    // A negative delay counts as 0, and even then the callback waits for the next `advanceTo`.
    return this.arm({ due: this.time + Math.max(milliseconds, 0), period: undefined, callback });
  }

  every(milliseconds: number, callback: () => void): Timer {
    // With a period of 0 the alarm would stay due and `advanceTo` would never end.
    const period = Math.max(milliseconds, 1);
    return this.arm({ due: this.time + period, period, callback });
  }

  /** Fires every timer on the way, each at its own time. */
  advanceTo(time: number): void {
    // The search starts afresh each round, so timers that a callback adds or cancels count too.
    // With `every(100)` set at 0, `advanceTo(250)` fires at 100 and 200 and leaves 300 due.
    for (let alarm = this.nextAlarm(time); alarm; alarm = this.nextAlarm(time)) {
      this.time = alarm.due;
      if (alarm.period === undefined) this.alarms.delete(alarm);
      else alarm.due += alarm.period;
      alarm.callback();
    }
    this.time = time;
  }

  private arm(alarm: Alarm): Timer {
    this.alarms.add(alarm);
    return { cancel: () => this.alarms.delete(alarm) };
  }

  private nextAlarm(until: number): Alarm | undefined {
    let next: Alarm | undefined;
    // The strict comparison lets the alarm added first win a tie, as a set keeps insertion order.
    for (const alarm of this.alarms) if (alarm.due <= until && (!next || alarm.due < next.due)) next = alarm;
    return next;
  }
}
