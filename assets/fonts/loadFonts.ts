import barlowRanges from '@fontsource/barlow-condensed/unicode.json';
import firaRanges from '@fontsource/fira-sans-extra-condensed/unicode.json';

const FILES = import.meta.glob<string>(
  [
    '../../node_modules/@fontsource/barlow-condensed/files/*-{latin,latin-ext}-{600,700,800}-normal.woff2',
    '../../node_modules/@fontsource/fira-sans-extra-condensed/files/*-greek-{600,700,800}-normal.woff2',
  ],
  { eager: true, exhaustive: true, query: '?url', import: 'default' },
);

const SUBSETS: Record<string, { family: string; unicodeRange: string }> = {
  latin: { family: 'Barlow Condensed', unicodeRange: barlowRanges.latin },
  'latin-ext': { family: 'Barlow Condensed', unicodeRange: barlowRanges['latin-ext'] },
  greek: { family: 'Fira Sans Extra Condensed', unicodeRange: firaRanges.greek },
};

/**
 * Loads every face before the first text is measured, since a canvas does not wait for fonts.
 * A face that fails is reported, and its letters are drawn in the system's font.
 */
export async function loadFonts(): Promise<void> {
  const faces = Object.entries(FILES).map(([path, url]) => {
    const [, subset, weight] = /condensed-([a-z-]+)-(\d+)-normal\.woff2$/.exec(path) ?? [];
    const { family, unicodeRange } = SUBSETS[subset];
    return new FontFace(family, `url("${url}")`, { weight, unicodeRange });
  });
  await Promise.all(
    faces.map((face) =>
      face.load().then(
        () => document.fonts.add(face),
        (error) => console.error(`The font ${face.family} ${face.weight} did not load`, error),
      ),
    ),
  );
}
