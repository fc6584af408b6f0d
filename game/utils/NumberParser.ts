import { MathUtils } from './MathUtils';

interface NumberWithExponentialLetterVO {
  readonly value: number;
  /** An index into `EXPONENTIAL_LETTERS`: how often the number was divided by 1000. */
  readonly exponentialLetter: number;
}

const SHORTEN_FROM = 100_000;

export class NumberParser {
  static readonly EXPONENTIAL_LETTERS = ['', 'K', 'M', 'G'] as const;

  /** Groups the whole part in threes: "-123 456.7891". */
  static parseNumber(value: number, separator = ' '): string {
    return String(value).replace(/\d+/, (whole) => whole.split(/(?=(?:\d{3})+$)/).join(separator));
  }

  /** "123 K". A number too small to shorten ends in the blank before its empty letter. */
  static getNumberWithExponentialLetter(number: number, separator = ' '): string {
    const { value, exponentialLetter } = NumberParser.parseNumberWithExponential(number);
    return `${NumberParser.parseNumber(value, separator)} ${NumberParser.EXPONENTIAL_LETTERS[exponentialLetter]}`;
  }

  static parseNumberWithExponential(
    number: number,
    highestLetter = NumberParser.EXPONENTIAL_LETTERS.length - 1,
  ): NumberWithExponentialLetterVO {
    let value = number;
    let exponentialLetter = 0;
    for (; value >= SHORTEN_FROM && exponentialLetter < highestLetter; exponentialLetter++) {
      value = Math.floor(value / 1000);
    }
    return { value, exponentialLetter };
  }

  /** A fraction in per cent, without the sign, to two decimals at most: 0.07 is "7", not "7.000000000000001". */
  static toPercent(fraction: number): string {
    return String(NumberParser.round(100 * fraction, 100));
  }

  /** A factor of 10 keeps one decimal, 100 two. */
  static round(value: number, factor: number): number {
    return MathUtils.roundTo(value, factor);
  }
}
