/*
 * Draws two boards side by side as one strip of 1024 by 96, each a gradient panel with a word made
 * of stroked letter paths. A panel's index sets both its place and the id of its gradient, so no
 * two may share one.
 */
import { linearGradient, svg, tag } from '#assets/drawing/svg';

const [PANEL, HEIGHT] = [512, 96];

/** Strokes in a box of 30 by 48. */
const LETTERS: Record<string, string> = {
  A: 'M0 48L15 0L30 48M6 35H24',
  C: 'M28 6Q26 0 15 0Q0 0 0 14V34Q0 48 15 48Q26 48 28 42',
  E: 'M28 0H2V48H28M2 24H23',
  G: 'M28 6Q26 0 15 0Q0 0 0 14V34Q0 48 15 48Q30 48 30 34V26H18',
  I: 'M15 0V48M6 0H24M6 48H24',
  K: 'M2 0V48M28 0L4 26M12 20L29 48',
  L: 'M2 0V48H28',
  O: 'M0 14Q0 0 15 0Q30 0 30 14V34Q30 48 15 48Q0 48 0 34Z',
  V: 'M0 0L15 48L30 0',
};
const ADVANCE = 48;

/**
 * Each character of `text` needs an entry in `LETTERS`, or its path gets no data.
 */
function word(text: string, stroke: string): string {
  // The 14 is half of the 18 left free after the last letter, plus half of the 10 or so by which
  // the slant pulls the feet to the left. KICKVALE starts at (512 - 384) / 2 + 14 = 78.
  const left = (PANEL - text.length * ADVANCE) / 2 + 14;
  return tag(
    'g',
    { transform: `translate(${left} 24) skewX(-12)`, fill: 'none', stroke, strokeWidth: 11 },
    ...[...text].map((letter, index) =>
      tag('path', {
        d: LETTERS[letter],
        transform: `translate(${index * ADVANCE})`,
        strokeLinecap: 'round',
        strokeLinejoin: 'round',
      }),
    ),
  );
}

/**
 * Three arrows at either end leave 152 to 362 free, enough for a word of four letters.
 */
const chevrons = (fill: string) =>
  tag('path', { d: [30, 70, 110, 362, 402, 442].map((x) => `M${x} 22h20l22 26l-22 26h-20l22 -26z`).join(''), fill });

const panel = (index: number, colors: string[], ...content: string[]) =>
  tag(
    'g',
    { transform: `translate(${index * PANEL})` },
    linearGradient(`panel${index}`, colors),
    tag('rect', { width: PANEL, height: HEIGHT, fill: `url(#panel${index})`, stroke: '#081433', strokeWidth: 6 }),
    ...content,
  );

/** Two advertising boards, side by side. */
export const boards = svg(
  2 * PANEL,
  HEIGHT,
  panel(0, ['#3f9bff', '#1650c8'], word('KICKVALE', '#ffffff')),
  panel(1, ['#ffe07a', '#f7a61f'], word('GOAL', '#10265e'), chevrons('#10265e55')),
);
