/*
 * Breaks styled spans into measured lines once, in the constructor, and afterwards only scales and
 * positions them. A scale, from `scaleToFit` or elsewhere, goes to `place`, which walks lines
 * downward and spans rightward and returns runs and pictures measured from the box's upper left
 * corner. Neither method changes the block, so it can be tried against several boxes.
 */
import type { Size } from '../math/geometry';
import { breakLines, PICTURE_HEIGHT, totalWidth, widthOf } from './breakLines';
import type { Span } from './Span';
import type { PictureRun, TextRun } from './TextLayout';

export type HorizontalAlign = 'left' | 'center' | 'right';
export type VerticalAlign = 'top' | 'center' | 'bottom';

interface LineMetrics {
  readonly fontSize: number;
  readonly lineHeight: number;
  readonly horizontalAlign: HorizontalAlign;
}

interface Line extends Size {
  readonly spans: readonly Span[];
  /** The largest on the line. */
  readonly fontSize: number;
}

const SHARE_BEFORE = { left: 0, top: 0, center: 0.5, right: 1, bottom: 1 };
const NATURAL_LINE_HEIGHT = 1.2;
/** As a share of the font size. Capitals, not the em box, are centred in a line: that is what looks centred. */
const CAP_HEIGHT = 0.7;

/** Text broken into lines, at its full size and not yet given a place. */
export class TextBlock implements Size {
  readonly width: number;
  readonly height: number;
  private readonly lines: readonly Line[];

  constructor(spans: readonly Span[], metrics: LineMetrics, maxWidth = Number.POSITIVE_INFINITY, cutWords = true) {
    const even = metrics.horizontalAlign === 'center';
    this.lines = breakLines(spans, { maxWidth, cutWords, even }).map((line) => measureLine(line, metrics));
    // Even empty text yields one line, so the maximum is never taken of nothing.
    this.width = Math.max(...this.lines.map(({ width }) => width));
    this.height = this.lines.reduce((sum, { height }) => sum + height, 0);
  }

  /** The greatest scale, at most 1, at which the block fits the box. */
  scaleToFit({ width, height }: Size): number {
    // A block of 200 by 50 in a box of 100 by 40 gets min(1, 0.5, 0.8) = 0.5. Empty text has no
    // width to divide by, so only its height counts.
    return Math.max(Math.min(1, this.width > 0 ? width / this.width : 1, height / this.height), 0);
  }

  place(box: Size, horizontal: HorizontalAlign, vertical: VerticalAlign, scale: number) {
    const runs: TextRun[] = [];
    const pictures: PictureRun[] = [];
    // Negative when the block is taller than the box: centred text then sticks out equally above
    // and below.
    let top = (box.height - this.height * scale) * SHARE_BEFORE[vertical];
    for (const line of scale > 0 ? this.lines : []) {
      const middle = top + (line.height * scale) / 2;
      // Half the capitals' height below the middle: 14 for size 40 at full scale.
      const baseline = middle + (line.fontSize * scale * CAP_HEIGHT) / 2;
      let x = (box.width - line.width * scale) * SHARE_BEFORE[horizontal];
      for (const span of line.spans) {
        const { text, style, picture } = span;
        const width = widthOf(span) * scale;
        const font = { ...style.font, size: style.font.size * scale, letterSpacing: style.font.letterSpacing * scale };
        const height = font.size * PICTURE_HEIGHT;
        if (picture) pictures.push({ frame: picture, x, y: middle - height / 2, width, height });
        else runs.push({ ...style, font, text, x, y: baseline, width });
        x += width;
      }
      top += line.height * scale;
    }
    return { runs, pictures };
  }
}

function measureLine(spans: readonly Span[], { fontSize: usualSize, lineHeight }: LineMetrics): Line {
  const fontSize = spans.length > 0 ? Math.max(...spans.map(({ style }) => style.font.size)) : usualSize;
  // A set line height grows only by what larger letters add: 50 with usual size 40 becomes 70 for
  // letters of 60.
  const height = lineHeight > 0 ? lineHeight + Math.max(fontSize - usualSize, 0) : fontSize * NATURAL_LINE_HEIGHT;
  return { spans, fontSize, height, width: totalWidth(spans) };
}
