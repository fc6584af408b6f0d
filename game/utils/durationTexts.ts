/** The ways in which countdowns and running clocks write a duration in milliseconds. */
import { TimeParser } from './TimeParser';
import { TimeUtils } from './TimeUtils';

/** "09:05", and two hours as "120:00". */
export const minutesText = (duration: number): string =>
  TimeParser.parseByPattern(duration, TimeParser.PATTERN_MINUTES, true);

/** "01:09:05". */
export const hoursText = (duration: number, separator = ':'): string =>
  TimeParser.parseByPattern(duration, TimeParser.PATTERN_HOURS, true).replaceAll(':', separator);

/** "1d 4h 10min". */
export const daysText = (duration: number, separator = ' '): string =>
  TimeParser.parseByPattern(duration, `d,2,${separator};h,2,${separator};m,2,`, false, true);

/** "1d 4h 10min", "4h 10min" or "09:05". */
export function countdownText(duration: number): string {
  if (duration > TimeUtils.MS_PER_DAY) return daysText(duration);
  if (duration > TimeUtils.MS_PER_HOUR) return TimeParser.parseByPattern(duration, 'h,2, ;m,2,', false, true);
  return minutesText(duration);
}
