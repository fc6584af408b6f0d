import { engine } from '#engine/core/Engine';
import { ArrayUtils } from './ArrayUtils';

/** The picks give null for a missing list and nothing for an empty one. */
export class RandomUtils {
  /** Up to but not including `max`. */
  static getRandomFloat(min: number, max: number): number {
    return engine.random() * (max - min) + min;
  }

  /** A whole number; both bounds are included. */
  static getRandomNumber(min: number, max: number): number {
    return Math.floor(engine.random() * (max - min + 1)) + min;
  }

  static getRandomItem<T>(list: readonly T[]): T;
  static getRandomItem<T>(list: readonly T[] | null | undefined): T | null;
  static getRandomItem<T>(list: readonly T[] | null | undefined): T | null {
    return list ? list[RandomUtils.getRandomNumber(0, list.length - 1)] : null;
  }

  static getRandomUniqueItems<T>(list: readonly T[], count: number): T[];
  static getRandomUniqueItems<T>(list: readonly T[] | null | undefined, count: number): T[] | null;
  static getRandomUniqueItems<T>(list: readonly T[] | null | undefined, count: number): T[] | null {
    if (!list) return null;
    const left = [...list];
    const drawn: T[] = [];
    while (drawn.length < count && left.length > 0) {
      drawn.push(...left.splice(RandomUtils.getRandomNumber(0, left.length - 1), 1));
    }
    return drawn;
  }

  static getRandomItemByWeight<T extends { weight: number }>(
    list: readonly T[] | null | undefined,
  ): T | null | undefined {
    if (!list) return null;
    let point = engine.random() * ArrayUtils.getSumBy(list, 'weight');
    for (const item of list) {
      point -= item.weight;
      if (point <= 0) return item;
    }
    // Rounding may leave a trace of the point over.
    return list.at(-1);
  }

  static chance(probability: number): boolean {
    return probability !== 0 && engine.random() <= probability;
  }
}
