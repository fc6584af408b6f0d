import { engine } from '../core/Engine';
import type { Span } from './Span';

/** The height of an inline picture, as a share of the font size. */
export const PICTURE_HEIGHT = 1.1;
/** Widths are sums of measured parts; text that fits its own natural width must not wrap over a rounding error. */
const TOLERANCE = 0.01;

const graphemes = new Intl.Segmenter();

/** As a reader counts them: an accent or a joined emoji is never split. */
export const lettersIn = (text: string): string[] => Array.from(graphemes.segment(text), ({ segment }) => segment);

export function widthOf({ text, style, picture }: Span): number {
  if (!picture) return engine.host.textMeasurer.width(text, style.font);
  return (style.font.size * PICTURE_HEIGHT * picture.size.width) / picture.size.height;
}

export const totalWidth = (spans: readonly Span[]): number => spans.reduce((sum, span) => sum + widthOf(span), 0);

export interface Wrapping {
  readonly maxWidth: number;
  /** Cuts a word that is too wide for any line between its letters; without, it sticks out. */
  readonly cutWords: boolean;
  /** Makes the lines of a paragraph as even as can be, so that none is left with a single short word. */
  readonly even: boolean;
}

/** Breaks at line feeds, and at blanks where a line would outgrow its width; only those blanks are dropped. */
export function breakLines(spans: readonly Span[], { maxWidth, cutWords, even }: Wrapping): Span[][] {
  const lines = paragraphs(spans);
  if (maxWidth === Number.POSITIVE_INFINITY) return lines;
  const limit = maxWidth + TOLERANCE;
  return lines.flatMap((line) => {
    const words = wordsOf(line).flatMap((word) => (cutWords && word.width > limit ? lettersOf(word) : word));
    return wrap(words, even ? leastWidth(words, limit) : limit).map(joinNeighbours);
  });
}

function paragraphs(spans: readonly Span[]): Span[][] {
  const lines: Span[][] = [[]];
  for (const span of spans) {
    span.text.split(/\r?\n/).forEach((text, index) => {
      if (index > 0) lines.push([]);
      if (text || span.picture) lines[lines.length - 1].push({ ...span, text });
    });
  }
  return lines;
}

interface Word {
  /** The blanks before the word. */
  readonly gap: Span[];
  /** Several where the style changes within the word. */
  readonly parts: Span[];
  readonly gapWidth: number;
  readonly width: number;
}

const measure = (gap: Span[], parts: Span[]): Word => ({
  gap,
  parts,
  gapWidth: totalWidth(gap),
  width: totalWidth(parts),
});

function wordsOf(paragraph: readonly Span[]): Word[] {
  const words: Pick<Word, 'gap' | 'parts'>[] = [{ gap: [], parts: [] }];
  for (const span of paragraph) {
    for (const text of span.text.match(/ +|[^ ]+/g) ?? ['']) {
      const isGap = text.startsWith(' ');
      if (isGap && words[words.length - 1].parts.length > 0) words.push({ gap: [], parts: [] });
      words[words.length - 1][isGap ? 'gap' : 'parts'].push({ ...span, text });
    }
  }
  return words.map(({ gap, parts }) => measure(gap, parts));
}

/** Each as a word of its own. */
function lettersOf({ gap, parts }: Word): Word[] {
  return parts
    .flatMap((span) => (span.picture ? [span] : lettersIn(span.text).map((text) => ({ ...span, text }))))
    .map((letter, index) => measure(index === 0 ? gap : [], [letter]));
}

function wrap(words: readonly Word[], maxWidth: number): Span[][] {
  const lines: Span[][] = [[]];
  let used = 0;
  for (const { gap, parts, gapWidth, width } of words) {
    const end = used + gapWidth + width;
    if (end <= maxWidth || (used === 0 && parts.length > 0)) {
      lines[lines.length - 1].push(...gap, ...parts);
      used = end;
    } else if (parts.length > 0) {
      lines.push([...parts]);
      used = width;
    }
  }
  return lines;
}

/** The least, to a unit, at which the words fill no more lines than at `maxWidth`. */
function leastWidth(words: readonly Word[], maxWidth: number): number {
  const lineCount = wrap(words, maxWidth).length;
  if (lineCount === 1) return maxWidth;
  let [tooNarrow, enough] = [0, maxWidth];
  while (enough - tooNarrow > 1) {
    const tried = (tooNarrow + enough) / 2;
    if (wrap(words, tried).length > lineCount) tooNarrow = tried;
    else enough = tried;
  }
  return enough;
}

function joinNeighbours(line: readonly Span[]): Span[] {
  const joined: Span[] = [];
  for (const span of line) {
    const last = joined.at(-1);
    if (last?.style !== span.style || last.picture || span.picture) joined.push(span);
    else joined[joined.length - 1] = { ...last, text: last.text + span.text };
  }
  return joined;
}
