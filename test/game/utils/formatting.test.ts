/*
 * Pins down the exact text that the formatting helpers produce for durations, dates, numbers,
 * names and keys. The English phrases are set up once for all tests. Most cases sit on a boundary,
 * such as the last millisecond of a minute or the first number that is shortened.
 */
import { beforeAll, describe, expect, it } from 'vitest';
import { GoodsType } from '#game/constants/score/GoodsType';
import { CountryCodes } from '#game/utils/CountryCodes';
import { I18n } from '#game/utils/I18n';
import { NumberParser } from '#game/utils/NumberParser';
import { encipher } from '#game/utils/passphraseCipher';
import { StringUtils } from '#game/utils/StringUtils';
import { TimeParser } from '#game/utils/TimeParser';
import { TimeUtils } from '#game/utils/TimeUtils';
import { bootEngine } from '#test/support/engine';

/**
 * Gives milliseconds: span(0, 1, 3, 4) is 3784 seconds, so 3,784,000.
 */
const span = (days: number, hours = 0, minutes = 0, seconds = 0) =>
  (((days * 24 + hours) * 60 + minutes) * 60 + seconds) * 1000;
/**
 * A date and time without a zone is read as local time, so the day tests hold in whatever zone
 * they run.
 */
const local = (text: string) => new Date(text).getTime();

beforeAll(() => {
  bootEngine();
  I18n.init();
  TimeParser.initMaps();
});

describe('durations', () => {
  // A pattern is a list of units split by semicolons, each with its letter, its number of digits
  // and the text that follows it. The largest unit takes in all that lies above it, so two hours
  // are 120 minutes and a day and two hours are 26 hours. What is smaller than the last unit is
  // dropped.
  it.each([
    ['m,2,:;s,2,', true, false, 999, '00:00'],
    ['m,2,:;s,2,', true, false, span(0, 2), '120:00'],
    ['h,2, : ;m,2, : ;s,2,', true, false, span(0, 1, 3, 4), '01 : 03 : 04'],
    ['d,2, ;h,2, ;m,2,', false, true, span(1, 2, 3, 4), '1d 2h 3min'],
    ['h,2, ;m,2,', false, true, span(1, 2, 3, 4), '26h 3min'],
    ['d,2,:;h,2,:;m,2,', false, false, span(1, 2, 3, 4), '1:2:3'],
  ])('follow the pattern %j', (pattern, fillZeros, shortUnits, duration, text) => {
    expect(TimeParser.parseByPattern(duration, pattern, fillZeros, shortUnits)).toBe(text);
  });

  // Values are cut, not rounded: 59,999 ms is still 59 s. The second unit stays even at 0, and
  // units below it are left out.
  it.each([
    [500, 'just now', '1 s'],
    [59_999, 'just now', '59 s'],
    [60_000, '1 min ago', '1 min 0 s'],
    [span(1, 1, 1, 1), '1 d ago', '1 d 1 h'],
  ])('%i ms is %j and %j', (duration, ago, twoUnits) => {
    expect([TimeParser.parseTime1Unit(duration, true), TimeParser.parseTime2Units(duration)]).toEqual([ago, twoUnits]);
  });

  it('name days in full', () => {
    expect(TimeParser.parseTime1Unit(span(3, 5), false)).toBe('3 days ago');
    // Today has no label, so 0 gives empty text.
    expect([0, 1, 3].map(TimeParser.getDaysLabelText)).toEqual(['', 'TOMORROW', 'IN 3 DAYS']);
  });
});

describe('times', () => {
  // The first two lie almost 24 hours apart on one day, the last two only two minutes apart across
  // midnight. Counting elapsed hours would get both wrong.
  const [morning, lateEvening, nextNight] = ['03-28T00:01', '03-28T23:59', '03-29T00:01'].map((t) =>
    local(`2026-${t}`),
  );

  it('lie whole local days apart', () => {
    expect([morning, lateEvening, nextNight].map((to) => TimeParser.distanceInDays(lateEvening, to))).toEqual([
      0, 0, 1,
    ]);
    // An earlier day counts as negative.
    expect(TimeParser.distanceInDays(nextNight, morning)).toBe(-1);
    expect(TimeUtils.getLocalDayStart(lateEvening)).toBe(local('2026-03-28T00:00'));
  });

  it('show their date only from the next day on', () => {
    // The second argument is the present moment. On the same day the short form is the clock, and
    // from the next day on it is the date.
    const clock = TimeParser.parseToLocaleTimestampShort(lateEvening, lateEvening);
    const date = TimeParser.parseToLocaleTimestampShort(lateEvening, nextNight);
    // The separator is left open, as it depends on the locale.
    expect(clock).toMatch(/11\D59/);
    expect(date).toMatch(/28/);
    expect(TimeParser.parseToLocaleTimestamp(lateEvening, nextNight)).toBe(`${date} ${clock}`);
    // The last argument turns off the twelve-hour clock, so a minute past midnight begins with 0
    // and not 12.
    expect(TimeParser.parseToLocaleTimestamp(morning, lateEvening, false)).toMatch(/^0?0\D01$/);
  });

  // The time of day is in UTC, but the day is the player's own. At 22:00 UTC an offset of 3 is
  // already 01:00 on the 11th, and 18:30 UTC on the 11th is 21:30 there. At -5 it is still the
  // 10th, and 02:05 UTC on the 11th is 21:05 on that day.
  it.each([
    ['18:30', 0, '2026-05-10T18:30Z'],
    ['18:30', 3, '2026-05-11T18:30Z'],
    ['02:05', -5, '2026-05-11T02:05Z'],
  ])('%s at an offset of %i is %s', (timeOfDay, offset, expected) => {
    expect(TimeUtils.convertStringToTimestamp(timeOfDay, Date.parse('2026-05-10T22:00Z'), offset)).toBe(
      Date.parse(expected),
    );
  });

  it('run out at 0', () => {
    const now = TimeUtils.currentTime();
    // A start of 0 means that nothing is running and gives null. Otherwise 1000 - 400.5 is cut to
    // 599, and a time long past gives 0, not a negative number.
    expect([0, now - 400.5, now - 2000].map((start) => TimeUtils.remainingTime(start, 1000))).toEqual([null, 599, 0]);
  });
});

describe('numbers', () => {
  // Digits are grouped only before the decimal point. The short form takes a letter from 100,000
  // on, cuts instead of rounding, and keeps its final space even without a letter. A negative
  // number is written in full.
  it.each([
    [999, '999', '999 '],
    [-123456, '-123 456', '-123 456 '],
    [1234.5678, '1 234.5678', '1 234.5678 '],
    [99_999, '99 999', '99 999 '],
    [100_000, '100 000', '100 K'],
    [99_999_999, '99 999 999', '99 999 K'],
    [5e14, '500 000 000 000 000', '500 000 G'],
  ])('%d is %j, or %j for short', (value, grouped, short) => {
    expect([NumberParser.parseNumber(value), NumberParser.getNumberWithExponentialLetter(value)]).toEqual([
      grouped,
      short,
    ]);
  });

  // In floating point 0.07 * 100 comes out slightly above 7 and 0.57 * 100 slightly below 57, so
  // plain multiplication would show stray digits or cut to 56.
  it.each([
    [0.07, '7'],
    [0.25, '25'],
    [0.57, '57'],
    [0.125, '12.5'],
    [2 / 3, '66.67'],
  ])('the fraction %d is %s per cent', (fraction, text) => {
    expect(NumberParser.toPercent(fraction)).toBe(text);
  });

  // The 10 keeps one decimal. Halves go towards the greater number, so -2.5 becomes -2 and gives
  // -0.2.
  it('round halves up', () => {
    expect([0.25, -0.25].map((value) => NumberParser.round(value, 10))).toEqual([0.3, -0.2]);
  });
});

describe('texts', () => {
  it('name a flag by its code points', () => {
    // Germany is DE, and the two code points are the regional indicators for D and E. Names must
    // match exactly, and "constructor" must not find the property that plain objects inherit.
    const flags = ['Germany', 'Cote D"Ivoire', 'germany', 'constructor'].map(StringUtils.countryNameToFlagResourceName);
    expect(flags).toEqual(['1F1E9-1F1EA', '1F1E8-1F1EE', null, null]);
    expect(new Set(Object.values(CountryCodes.CODES)).size).toBe(245);
  });

  // Only the first underscore is replaced. Without a replacement the title stays as it is, and an
  // empty title gives null.
  it.each([
    ['EUROPEAN_LEAGUE', ' ', 'EUROPEAN LEAGUE'],
    ['A_B_C', '\n', 'A\nB_C'],
    ['A_B', undefined, 'A_B'],
    ['', ' ', null],
  ])('title the match %j', (title, replacement, text) => {
    expect(StringUtils.createMatchTitleString(title, replacement)).toBe(text);
  });

  it('write dates and units', () => {
    // Months count from 0, as in a Date, and the day is padded to two digits.
    expect([StringUtils.createDateString(5, 0), StringUtils.createDateString(12, 11)]).toEqual([
      'JANUARY 05',
      'DECEMBER 12',
    ]);
    const goods = [GoodsType.EXPERIENCE, GoodsType.DISTANCE, GoodsType.GOLD];
    const units = goods.map((type) => StringUtils.generateRewardPostfix({ type }));
    expect(units).toEqual([I18n.get('score.xp'), I18n.get('score.distance'), '']);
  });

  it('make tokens that differ', () => {
    expect(StringUtils.generateRandomString()).toMatch(/^[\da-f]{64}$/);
    expect(StringUtils.generateRandomString()).not.toBe(StringUtils.generateRandomString());
  });
});

describe('the cipher', () => {
  const passphrase = 'sixteen-letters!';
  const plain = '1_0_Žofie and more than a block';
  // From `openssl enc -aes-256-cbc -md md5 -a -A`.
  const vector = 'U2FsdGVkX1+7xYSR3MDJfG9HAQmtxBUTIO4Ck/JDr43u34vsOBlob/WBrSO+Hv84yuS7fxm8wCmBsxuvU/q3kA==';

  it('reads and writes what OpenSSL writes', () => {
    // The plain text is split at its underscores, so it comes back as three values. It also holds
    // a letter outside ASCII, which takes more than one byte.
    expect(StringUtils.decryptKey(passphrase, vector)).toEqual(plain.split('_'));
    // OpenSSL puts an eight-byte marker and then the eight-byte salt before the data. Reusing the
    // vector's salt makes the result repeatable.
    expect(encipher(plain, passphrase, Buffer.from(vector, 'base64').subarray(8, 16))).toBe(vector);
  });

  // The same values give a different key each time, and numbers come back as text.
  it('packs values under a fresh salt', () => {
    const [first, second] = [1, 2].map(() => StringUtils.createEncryptedKey(passphrase, 1, '0', 1));
    expect(first).not.toBe(second);
    expect(StringUtils.decryptKey(passphrase, first)).toEqual(['1', '0', '1']);
  });
});
