/*
 * Reads the platform's clocks and runs callbacks later, splitting a wait too long for one platform
 * timer into several.
 */
import type { Clock, Timer } from './Clock';

/** The platform's timers take a longer delay for 0. */
const LONGEST_DELAY = 2 ** 31 - 1;

export class SystemClock implements Clock {
  now(): number {
    return performance.now();
  }

  date(): number {
    return Date.now();
  }

  after(milliseconds: number, callback: () => void): Timer {
    // Each leg of a long wait replaces it, so `cancel` clears the one now pending.
    let id: ReturnType<typeof setTimeout>;
    const wait = (left: number) => {
      id = setTimeout(
        left > LONGEST_DELAY ? () => wait(left - LONGEST_DELAY) : callback,
        Math.min(left, LONGEST_DELAY),
      );
    };
    wait(milliseconds);
    return { cancel: () => clearTimeout(id) };
  }

  every(milliseconds: number, callback: () => void): Timer {
    if (milliseconds <= LONGEST_DELAY) {
      const id = setInterval(callback, milliseconds);
      return { cancel: () => clearInterval(id) };
    }
    const tick = () => {
      // Set before the callback runs, so that the callback can cancel the next round and its error
      // cannot end the series.
      timer = this.after(milliseconds, tick);
      callback();
    };
    let timer = this.after(milliseconds, tick);
    return { cancel: () => timer.cancel() };
  }
}
