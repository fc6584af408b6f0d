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

/**
 * Breaks at line feeds, and at blanks where a line would outgrow `maxWidth`; only those blanks are dropped.
 * A word that is too wide for any line is cut between letters with `cutWords`, and sticks out without.
 */
export function breakLines(spans: readonly Span[], maxWidth: number, cutWords: boolean): Span[][] {
  const lines = paragraphs(spans);
  if (maxWidth === Number.POSITIVE_INFINITY) return lines;
  return lines.flatMap((line) => wrap(line, maxWidth + TOLERANCE, cutWords)).map(joinNeighbours);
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
}

function wordsOf(paragraph: readonly Span[]): Word[] {
  const words: Word[] = [{ gap: [], parts: [] }];
  for (const span of paragraph) {
    for (const text of span.text.match(/ +|[^ ]+/g) ?? ['']) {
      const isGap = text.startsWith(' ');
      if (isGap && words[words.length - 1].parts.length > 0) words.push({ gap: [], parts: [] });
      words[words.length - 1][isGap ? 'gap' : 'parts'].push({ ...span, text });
    }
  }
  return words;
}

function lettersOf(span: Span): Span[] {
  return span.picture ? [span] : lettersIn(span.text).map((text) => ({ ...span, text }));
}

function wrap(paragraph: readonly Span[], maxWidth: number, cutWords: boolean): Span[][] {
  const lines: Span[][] = [[]];
  let used = 0;
  const put = (gap: Span[], parts: Span[]) => {
    const width = totalWidth(parts);
    const end = used + totalWidth(gap) + width;
    if (end <= maxWidth || (used === 0 && parts.length > 0)) {
      lines[lines.length - 1].push(...gap, ...parts);
      used = end;
    } else if (parts.length > 0) {
      lines.push([...parts]);
      used = width;
    }
  };
  for (const { gap, parts } of wordsOf(paragraph)) {
    if (!cutWords || totalWidth(parts) <= maxWidth) put(gap, parts);
    else for (const [index, letter] of parts.flatMap(lettersOf).entries()) put(index === 0 ? gap : [], [letter]);
  }
  return lines;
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
