/*
 * Small helpers for arrays and enum objects. Apart from the shuffle, which reorders the list it is
 * given, they leave their arguments as they are and return a new value.
 */
import { engine } from '#engine/core/Engine';

export class ArrayUtils {
  static getArraySum(numbers: readonly number[]): number {
    return numbers.reduce((sum, number) => sum + number, 0);
  }

  static getSumBy<Field extends string>(records: readonly Record<Field, number>[], field: Field): number {
    return ArrayUtils.getArraySum(records.map((record) => record[field]));
  }

  /** The first of them on a tie. */
  static getMaxBy<Field extends string, T extends Record<Field, number>>(
    records: readonly T[],
    field: Field,
  ): T | undefined {
    return records.reduce((best, record) => (!best || record[field] > best[field] ? record : best), records.at(0));
  }

  /**
   * Drops every occurrence of each value; objects match by identity, not by content.
   */
  static removeElements<T>(list: readonly T[], ...values: readonly T[]): T[] {
    return list.filter((element) => !values.includes(element));
  }

  /**
   * Indices refer to the original list, so removing 0 and 1 from three elements leaves the third.
   */
  static removeIndeces<T>(list: readonly T[], indices: readonly number[]): T[] {
    return list.filter((_, index) => !indices.includes(index));
  }

  /** In place. */
  static shuffle<T>(list: T[]): T[] {
    for (let last = list.length - 1; last > 0; last--) {
      // The range includes `last` itself, so an element may stay in place: with `last` 3, a draw
      // of 0.5 gives 2.
      const other = Math.floor(engine.random() * (last + 1));
      [list[last], list[other]] = [list[other], list[last]];
    }
    return list;
  }

  /**
   * A numeric enum also maps its numbers back to their names at run time; the filter drops those
   * names.
   */
  static numericEnumValues<T>(enumeration: Readonly<Record<string, T>>): (T & number)[] {
    return Object.values(enumeration).filter((value) => typeof value === 'number');
  }

  static stringEnumValues<T>(enumeration: Readonly<Record<string, T>>): (T & string)[] {
    return Object.values(enumeration).filter((value): value is T & string => typeof value === 'string' && value !== '');
  }

  static hasElement<T>(list: readonly T[], value: T): boolean {
    return list.includes(value);
  }
}
