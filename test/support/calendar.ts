import { vi } from 'vitest';
import { TimeUtils } from '#game/utils/TimeUtils';

const GETTERS = [
  ['getFullYear', 'getUTCFullYear'],
  ['getMonth', 'getUTCMonth'],
  ['getDate', 'getUTCDate'],
] as const;

/** A worker thread cannot change its time zone, so the local calendar is shifted by hand. */
export function liveAheadOfUtc(hours: number): void {
  for (const [local, utc] of GETTERS) {
    vi.spyOn(Date.prototype, local).mockImplementation(function (this: Date) {
      return new Date(this.getTime() + hours * TimeUtils.MS_PER_HOUR)[utc]();
    });
  }
}
