/*
 * Holds every language table to the English one: the same keys, placeholders, tags and marks, and
 * much the same shape on the screen. The first group pins the English table itself with counts, so
 * that a change to it is noticed. The second runs the same rules on each table, English included,
 * and each rule lists the texts that break it. Deviations that are meant are in the constants at
 * the top or in `keysLeftInEnglish`.
 */
import { describe, expect, it } from 'vitest';
import { LANGUAGE_CODES } from '#assets/i18n/tables';
import { keysLeftInEnglish, SPELLED_ALIKE } from './leftInEnglish';
import { PLACEHOLDER, TAG, TEXTS, wording } from './texts';

const english = TEXTS.en;
const KEYS = Object.keys(english);
const TRANSLATIONS = LANGUAGE_CODES.filter((code) => code !== 'en');

const CARD_HELP = 'scene.game.duelMinigame.help.cardHelp_';

/** Where a translation has another number of lines than the English text. */
const LINE_COUNTS: [key: string, codes: string, lines: number][] = [
  ['scene.loading.privacyPolicy', 'de', 3],
  ['scene.game.segmentClosedUI.titleRegularTime', 'cz es gr hu it nl pt ro tr', 1],
  [`${CARD_HELP}0`, 'fr', 2],
  [`${CARD_HELP}1`, 'fr', 2],
  [`${CARD_HELP}2`, 'fr', 1],
  ['scene.lobby.transfer.confirmationTitle', 'cz es gr hr hu it nl pt ro tr', 1],
  ['scene.lobby.leaderboard.winnersCup', 'nl', 1],
  ['popup.store.bestSeller', 'cz gr hu', 1],
  ['window.slotBonusInfo.levelBonus', 'nl', 1],
];

/** The competition titles that have no underscore, at which a title card would break them. */
const UNBROKEN_TITLES: Record<string, string> = {
  NATIONAL_CHAMPIONSHIP: 'es nl pt tr',
  EUROPEAN_LEAGUE: 'es',
  WINNERS_CUP: 'es nl tr',
  EUROPEAN_CUP: 'it',
};

/** Where a translation has small letters although the English text is all capitals. */
const MIXED_CASE: [key: RegExp, codes: string][] = [
  [/^scene\.game\.\w+\.vs$/, 'es'],
  [/^scene\.game\.roll\.autoSpinOff$/, 'ro'],
  [/^tutorial\.annotation/, 'hu'],
];

/**
 * Looks for small letters only, so a text without letters, such as a number, counts as capitals.
 */
const isInCapitals = (text: string) => !/\p{Ll}/u.test(wording(text));
const lineCount = (text: string) => text.split('\n').length;
/**
 * Sorted, because a translation may need its placeholders in another order.
 */
const placeholders = (text: string) => (text.match(PLACEHOLDER) ?? []).sort().join();
/**
 * Not sorted: tags have to come in the English order, or an end could precede its start.
 */
const tags = (text: string) => (text.match(TAG) ?? []).join();
const longestLine = (text: string) =>
  Math.max(
    ...wording(text)
      .split('\n')
      .map((line) => line.length),
  );

describe('the English table', () => {
  // A matcher may return a string: `placeholders` and `tags` give an empty one where there are
  // none, which `filter` takes as false. Whoever adds or removes an English text has to adjust
  // these numbers.
  it.each<[string, number, (text: string) => unknown]>([
    ['texts', 660, () => true],
    ['texts with placeholders', 58, placeholders],
    ['texts with markup', 20, tags],
    ['texts of several lines', 49, (text) => lineCount(text) > 1],
    ['texts with a blank at an edge', 6, (text) => text !== text.trim()],
    ['texts in capitals', 598, isInCapitals],
  ])('has its %s: %d', (_, count, matches) => {
    expect(Object.values(english).filter(matches)).toHaveLength(count);
  });

  it('shares 116 texts, besides the name of the game, with all thirteen translations', () => {
    const shared = KEYS.filter((key) => TRANSLATIONS.every((code) => TEXTS[code][key] === english[key]));
    expect([TRANSLATIONS.length, shared.filter((key) => english[key] !== 'KICKVALE').length]).toEqual([13, 116]);
  });
});

describe.each(LANGUAGE_CODES)('the table %s', (code) => {
  const texts = TEXTS[code];
  // Worked out while the tests are being collected, so a pattern without a key stops the file
  // before any test runs.
  const leftInEnglish = keysLeftInEnglish(code, KEYS);

  /** Names each text that breaks a rule. */
  const expectNone = (breaksRule: (text: string, key: string) => boolean) =>
    expect(Object.entries(texts).filter(([key, text]) => breaksRule(text, key))).toEqual([]);

  it('has the English keys in their order', () => {
    expect(Object.keys(texts)).toEqual(KEYS);
  });

  it('has the placeholders and tags of each English text', () => {
    expectNone((text, key) => placeholders(text) !== placeholders(english[key]) || tags(text) !== tags(english[key]));
    // What is still a bracket after `wording` belongs to no complete tag or placeholder.
    expectNone((text) => /[<>{}]/.test(wording(text)));
  });

  it('keeps what code and layout rely on: per cent signs, footnote marks and closing commas', () => {
    // The comma counts only at the very end of the text, not at the end of each line.
    const marks = (text: string) => (text.match(/\}%|\*+|,$/g) ?? []).join();
    expectNone((text, key) => marks(text) !== marks(english[key]));
  });

  it('leaves in English what is meant to be, and nothing else', () => {
    expectNone((text, key) => leftInEnglish.has(key) && text !== english[key]);
    // Every English text equals itself, so the reverse rule would fail for all that are not on the
    // list.
    if (code === 'en') return;
    expectNone((text, key) => !leftInEnglish.has(key) && text === english[key] && !SPELLED_ALIKE.includes(text));
  });

  it('has no empty text that a screen would show', () => {
    expectNone((text, key) => text === '' && !key.startsWith('time.unitCentiseconds'));
  });

  it('fills as many lines as the layout has', () => {
    // The exceptions are exact too: the German privacy policy must have three lines, not at most
    // three.
    const lines = (key: string) =>
      LINE_COUNTS.find(([named, codes]) => named === key && codes.includes(code))?.[2] ?? lineCount(english[key]);
    expectNone((text, key) => lineCount(text) !== lines(key));
  });

  it('marks one break in a competition title, and has no full stop that would cut it short', () => {
    expectNone((text, key) => {
      const title = /^scene\.lobby\.match\.([A-Z_]+)$/.exec(key)?.[1];
      if (!title) return false;
      // An underscore marks the break, so a title with one splits into two parts and an unbroken
      // one stays whole. WINNERS_CUP must give one part in "es", "nl" and "tr", and two elsewhere.
      return text.includes('.') || text.split('_').length !== (UNBROKEN_TITLES[title]?.includes(code) ? 1 : 2);
    });
  });

  it('writes capitals where English does', () => {
    const mayMix = (key: string) => MIXED_CASE.some(([keys, codes]) => keys.test(key) && codes.includes(code));
    expectNone((text, key) => isInCapitals(english[key]) && !isInCapitals(text) && !mayMix(key));
  });

  it('keeps buttons and captions near their English length', () => {
    expectNone((text, key) => {
      // A caption of 4 characters may grow to 12, one of 16 to 24. Longer English texts are not
      // limited.
      const room = longestLine(english[key]);
      const isCaption = room <= 16 && isInCapitals(english[key]) && !key.startsWith('tutorial.annotation_');
      return isCaption && longestLine(text) > room + 8;
    });
  });

  it('names the game where English does', () => {
    expectNone((text, key) => /kickvale/i.test(text) !== /kickvale/i.test(english[key]));
  });

  it('spells with the right letters', () => {
    // The Greek rule needs a neighbouring capital: ΠΑΊΚΤΗΣ is a fault, while Άνοιγμα may keep its
    // accent.
    const faults = [
      /\p{M}/u, // an accent that is not composed with its letter
      /\p{sc=Greek}\p{sc=Latin}|\p{sc=Latin}\p{sc=Greek}/u, // a look-alike from the other alphabet
      /\p{Lu}[ΆΈΉΊΌΎΏ]|[ΆΈΉΊΌΎΏ]\p{Lu}/u, // Greek drops the accent in a word of capitals
      code === 'ro' ? /[ŞşŢţ]/ : /[ȘșȚț]/, // the comma below is Romanian, the cedilla Turkish
    ];
    expectNone((text) => faults.some((fault) => fault.test(text)));
  });
});
