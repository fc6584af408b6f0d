/*
 * Checks that the fonts the game loads can draw every character of its texts, in every weight.
 * `loadFonts` runs against stubbed browser globals and leaves its faces in `faces`, where
 * `missingGlyphs` looks them up.
 */
import { readFileSync } from 'node:fs';
import { create, type Font } from 'fontkit';
import { beforeAll, describe, expect, it, vi } from 'vitest';
import { FONT_FAMILY } from '#assets/fonts/fontFamily';
import { loadFonts } from '#assets/fonts/loadFonts';
import { LANGUAGE_CODES } from '#assets/i18n/tables';
import { TEXTS, wording } from './texts';

/** Stands in for the browser's `FontFace`, and opens the very file that the game asks for. */
class ShippedFace {
  private readonly font: Font;

  constructor(
    readonly family: string,
    source: string,
    readonly descriptors: { weight: string; unicodeRange: string },
  ) {
    // Takes the path from node_modules up to a quote or question mark out of a CSS source, and
    // reads it relative to the working directory. A source without such a part is taken as a path
    // itself.
    this.font = create(readFileSync(/node_modules\/[^"?]+/.exec(source)?.[0] ?? source)) as Font;
  }

  /**
   * Nothing is left to load, as the constructor has already read the file.
   */
  async load(): Promise<void> {}

  draws(character: string): boolean {
    const codePoint = character.codePointAt(0) ?? 0;
    // A range may be a single code point, which is then its own end. The blank after a comma does
    // no harm, since `parseInt` skips it.
    const inRange = this.descriptors.unicodeRange.split(',').some((range) => {
      const [first, last = first] = range.replace('U+', '').split('-');
      return codePoint >= Number.parseInt(first, 16) && codePoint <= Number.parseInt(last, 16);
    });
    return inRange && FONT_FAMILY.includes(`"${this.family}"`) && this.font.hasGlyphForCodePoint(codePoint);
  }
}

const faces = new Set<ShippedFace>();

/** Line feeds and zero-width spaces need no glyph. */
const INVISIBLE = /[\n\p{Cf}]/gu;

/** The characters of a text that some weight would have to take from a system font. */
function missingGlyphs(text: string): string[] {
  // Without any face there would be no weights, and `every` would call each character drawn. The
  // last test would notice, as it expects two to be missing.
  const weights = [...new Set([...faces].map((face) => face.descriptors.weight))];
  const isDrawn = (character: string) =>
    weights.every((weight) => [...faces].some((face) => face.descriptors.weight === weight && face.draws(character)));
  return [...new Set(text.replace(INVISIBLE, ''))].filter((character) => !isDrawn(character));
}

beforeAll(async () => {
  // Both stubs have to be in place before `loadFonts` runs.
  vi.stubGlobal('FontFace', ShippedFace);
  vi.stubGlobal('document', { fonts: faces });
  await loadFonts();
});

describe("the game's fonts", () => {
  it.each(LANGUAGE_CODES)('have every character of the table %s', (code) => {
    expect(missingGlyphs(Object.values(TEXTS[code]).map(wording).join(''))).toEqual([]);
  });

  it('are found wanting for a character outside their ranges, and for one inside that has no glyph', () => {
    expect(missingGlyphs('AŐΩ Ж ɸ')).toEqual(['Ж', 'ɸ']);
  });
});
