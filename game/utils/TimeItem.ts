/*
 * Writes one unit's share of a duration and works out what is left for the next item. TimeParser
 * chains the items in pattern order: 3,909,000 ms gives 1 hour, then 5 minutes from 309,000, then
 * 9 seconds from 9,000.
 */
import { TimeTables } from './TimeTables';
import type { TimeUnit } from './TimeUnit';

/** One part of a formatted duration: the number of one unit, and what follows it. */
export class TimeItem {
  constructor(
    private readonly _pattern: TimeUnit,
    private readonly _minChars: number,
    private readonly _separator: string,
    private readonly _fillZeros: boolean,
    private readonly _useShortTimeUnit: boolean,
  ) {}

  parse(duration: number): string {
    const value = this.getValue(duration);
    // The least number of digits matters only when zeros are filled in.
    return `${this._fillZeros ? this.insertZeroes(value) : value}${this.getShortUnitDescription()}${this._separator}`;
  }

  getValue(duration: number): number {
    return Math.floor(duration / this.getOneUnitMili());
  }

  getRemainder(duration: number): number {
    return Math.floor(duration % this.getOneUnitMili());
  }

  getOneUnitMili(): number {
    return TimeTables.TIME_UNIT_DURATION[this._pattern] ?? 0;
  }

  getShortUnitDescription(): string {
    return this._useShortTimeUnit ? (TimeTables.TIME_UNITS_SHORT[this._pattern] ?? '') : '';
  }

  insertZeroes(value: number): string {
    // Padding never cuts: with two digits, 5 becomes "05" and 120 stays "120".
    return String(value).padStart(this._minChars, '0');
  }
}
