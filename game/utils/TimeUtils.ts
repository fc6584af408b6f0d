import { engine } from '#engine/core/Engine';

const floorTo = (time: number, unit: number): number => Math.floor(time / unit) * unit;

/** Times are epoch milliseconds, offsets are hours, and days are UTC days unless a name says local. */
export class TimeUtils {
  static readonly MS_PER_DAY = 86_400_000;
  static readonly MS_PER_HOUR = 3_600_000;
  static readonly MS_PER_MINUTE = 60_000;
  static readonly HOURS_PER_DAY = 24;
  static readonly TIME_SEPARATOR = ':';

  static currentTime(): number {
    return engine.clock.date();
  }

  static getLocalDayStart(time: number): number {
    return new Date(time).setHours(0, 0, 0, 0);
  }

  static getDayStart(time: number, hourOffset = 0): number {
    return floorTo(time, TimeUtils.MS_PER_DAY) + hourOffset * TimeUtils.MS_PER_HOUR;
  }

  static getHourStart(time: number): number {
    return floorTo(time, TimeUtils.MS_PER_HOUR);
  }

  static getMinuteStart(time: number): number {
    return floorTo(time, TimeUtils.MS_PER_MINUTE);
  }

  static getDiffInDay(from: number, to: number, hourOffset = 0): number {
    const distance = TimeUtils.getDayStart(to, hourOffset) - TimeUtils.getDayStart(from, hourOffset);
    return Math.floor(distance / TimeUtils.MS_PER_DAY);
  }

  /** A UTC time of day such as "18:30", on the date that it is now where the clocks are ahead by the offset. */
  static convertStringToTimestamp(timeOfDay: string, now: number, hourOffset = 0): number {
    const [hour, minute] = timeOfDay.split(TimeUtils.TIME_SEPARATOR).map(Number);
    const hours = hour + hourOffset < 0 ? hour + TimeUtils.HOURS_PER_DAY : hour;
    return TimeUtils.getDayStart(now + hourOffset * TimeUtils.MS_PER_HOUR, hours) + minute * TimeUtils.MS_PER_MINUTE;
  }

  /** Never below 0. */
  static timeUntil(time: number): number {
    return Math.max(time - TimeUtils.currentTime(), 0);
  }

  /** Never below 0; null for something that has not started. */
  static remainingTime(start: number | null | undefined, duration: number): number | null {
    return start ? Math.max(Math.floor(duration - (TimeUtils.currentTime() - start)), 0) : null;
  }

  static convertMsToMinutes(milliseconds: number): number {
    return milliseconds / TimeUtils.MS_PER_MINUTE;
  }
}
