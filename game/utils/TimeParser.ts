import { I18n } from './I18n';
import { TimeItem } from './TimeItem';
import { type FixedUnit, TimeTables, UNITS, type UnitTable } from './TimeTables';
import { TimeUnit } from './TimeUnit';
import { TimeUtils } from './TimeUtils';

/**
 * Durations and times as text, in milliseconds. A pattern is a list of "unit letter,least digits,separator" joined
 * by ";". Its first item has no upper bound: `PATTERN_MINUTES` writes two hours as 120:00.
 */
export class TimeParser {
  static readonly PATTERN_MINUTES = 'm,2,:;s,2,';
  static readonly PATTERN_HOURS = 'h,2,:;m,2,:;s,2,';

  /** Reads the units' names. It follows `I18n.init` and comes before any formatting. */
  static initMaps(): void {
    TimeTables.readNames();
  }

  static parseByPattern(duration: number, pattern: string, fillZeros = false, shortUnits = false): string {
    return TimeParser.parseByItems(duration, TimeParser.createItemsByPattern(pattern, fillZeros, shortUnits));
  }

  static createItemsByPattern(pattern: string, fillZeros = false, shortUnits = false): TimeItem[] {
    return pattern.split(';').map((item) => TimeParser.createItemByPattern(item, fillZeros, shortUnits));
  }

  static createItemByPattern(item: string, fillZeros = false, shortUnits = false): TimeItem {
    const [unit, digits, separator = ''] = item.split(',');
    return new TimeItem(unit as TimeUnit, Number(digits), separator, fillZeros, shortUnits);
  }

  static parseByItems(duration: number, items: readonly TimeItem[]): string {
    let text = '';
    let remainder = duration;
    for (const item of items) {
      text += item.parse(remainder);
      remainder = item.getRemainder(remainder);
    }
    return text;
  }

  /** "3 days ago"; under a minute, "just now". */
  static parseTime1Unit(duration: number, shortName = false): string {
    const unit = largestUnitIn(duration);
    if (!unit || unit === TimeUnit.SECONDS) return I18n.get('time.zeroTime');
    const names = shortName ? TimeTables.TIME_UNITS_SHORT : TimeTables.TIME_UNITS;
    return `${amountOf(unit, duration, names)} ${I18n.get('time.postFix')}`;
  }

  /** "1 min 5 s"; never less than "1 s". */
  static parseTime2Units(duration: number): string {
    const { TIME_UNIT_DURATION: lengths, TIME_UNITS_SHORT: names } = TimeTables;
    const unit = largestUnitIn(duration);
    if (!unit) return amountOf(TimeUnit.SECONDS, lengths[TimeUnit.SECONDS], names);
    const smaller = UNITS.at(UNITS.indexOf(unit) + 1);
    const first = amountOf(unit, duration, names);
    return smaller ? `${first} ${amountOf(smaller, duration % lengths[unit], names)}` : first;
  }

  /** Without `hour12`, on the clock that the device's locale prefers. */
  static parseToLocaleHours(time: number, hour12?: boolean): string {
    // `hour12` itself makes some locales write noon as 0 and others midnight as 24.
    const hourCycle = hour12 === undefined ? undefined : hour12 ? 'h12' : 'h23';
    return format(time, { hour: 'numeric', minute: 'numeric', hourCycle });
  }

  /** The clock time, after the date if that was an earlier day. */
  static parseToLocaleTimestamp(time: number, now = TimeUtils.currentTime(), hour12 = true): string {
    const clock = TimeParser.parseToLocaleHours(time, hour12);
    return TimeParser.distanceInDays(time, now) > 0 ? `${localeDate(time)} ${clock}` : clock;
  }

  /** The date of an earlier day, else the clock time. */
  static parseToLocaleTimestampShort(time: number, now = TimeUtils.currentTime(), hour12 = true): string {
    return TimeParser.distanceInDays(time, now) > 0 ? localeDate(time) : TimeParser.parseToLocaleHours(time, hour12);
  }

  /** In local calendar days, whatever the time of day and daylight saving. */
  static distanceInDays(from: number, to: number): number {
    const dayOf = (date: Date) => Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / TimeUtils.MS_PER_DAY;
    return dayOf(new Date(to)) - dayOf(new Date(from));
  }

  static getDaysLabelText(days: number): string {
    if (days === 0) return '';
    return days === 1 ? I18n.get('scene.lobby.match.tomorrow') : I18n.get('scene.lobby.match.inNDays', { value: days });
  }
}

const largestUnitIn = (duration: number) => UNITS.find((unit) => TimeTables.TIME_UNIT_DURATION[unit] <= duration);

const amountOf = (unit: FixedUnit, duration: number, names: UnitTable<string>): string =>
  `${Math.floor(duration / TimeTables.TIME_UNIT_DURATION[unit])} ${names[unit]}`;

const localeDate = (time: number): string => format(time, { year: '2-digit', month: 'numeric', day: 'numeric' });

const formats = new Map<string, Intl.DateTimeFormat>();

/** Making a format costs a hundred times its use, and lists ask each second. It is made anew in another time zone. */
function format(time: number, options: Intl.DateTimeFormatOptions): string {
  const offset = new Date(time).getTimezoneOffset();
  if (Number.isNaN(offset)) return '';
  const key = JSON.stringify([options, offset]);
  const known = formats.get(key) ?? new Intl.DateTimeFormat(undefined, options);
  formats.set(key, known);
  return known.format(time);
}
