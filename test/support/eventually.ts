import { vi } from 'vitest';

/** In real milliseconds. Only a failing test waits so long, and a busy machine never fails a sound one. */
export const REAL_TIME_LIMIT = 20_000;

/** Waits in real time, with the game's clock standing still, for what a socket or the disk brings. */
export const eventually = <Value>(condition: () => Value | Promise<Value>) =>
  vi.waitUntil(condition, { timeout: REAL_TIME_LIMIT, interval: 2 });
