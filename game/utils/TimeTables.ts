/*
 * Holds the lengths and translated names of the time units for the code that formats durations.
 * The lengths exist from the start, but both name tables are undefined until readNames has run.
 */
import { I18n } from './I18n';
import { TimeUnit } from './TimeUnit';
import { TimeUtils } from './TimeUtils';

const { DAYS, HOURS, MINUTES, SECONDS } = TimeUnit;

/** The units that have a fixed length, largest first. */
export const UNITS = [DAYS, HOURS, MINUTES, SECONDS] as const;

export type FixedUnit = (typeof UNITS)[number];
/**
 * The four fixed units must have a value; months and years may lack one, so a lookup by any
 * TimeUnit can give undefined.
 */
export type UnitTable<Value> = Readonly<Record<FixedUnit, Value> & Partial<Record<TimeUnit, Value>>>;

/** How long the units are, in milliseconds, and what they are called. */
export class TimeTables {
  static readonly TIME_UNIT_DURATION: UnitTable<number> = {
    [DAYS]: TimeUtils.MS_PER_DAY,
    [HOURS]: TimeUtils.MS_PER_HOUR,
    [MINUTES]: TimeUtils.MS_PER_MINUTE,
    [SECONDS]: 1000,
  };
  static TIME_UNITS: UnitTable<string>;
  static TIME_UNITS_SHORT: UnitTable<string>;

  /**
   * The names are stored as plain text, so a change of language shows only after another call.
   */
  static readNames(): void {
    const names = (ending: '' | 'Short') => ({
      [DAYS]: I18n.get(`time.unitDays${ending}`),
      [HOURS]: I18n.get(`time.unitHours${ending}`),
      [MINUTES]: I18n.get(`time.unitMinutes${ending}`),
      [SECONDS]: I18n.get(`time.unitSeconds${ending}`),
    });
    TimeTables.TIME_UNITS = names('');
    TimeTables.TIME_UNITS_SHORT = names('Short');
  }
}
