/*
 * Draws the sign-in buttons' marks at 96 by 96: two letters on discs and one bare outline.
 */
import { lettering } from '#assets/drawing/lettering';
import type { Pictures } from '#assets/drawing/Picture';
import { svg, tag } from '#assets/drawing/svg';

const initial = (letter: string, y: number, disc: string, fill: string) =>
  svg(
    96,
    96,
    tag('circle', { cx: 48, cy: 48, r: 46, fill: disc }),
    tag('path', { d: lettering(letter, { size: 88, x: 48, y }), fill }),
  );

/**
 * Two closed shapes in one path, the body and the leaf, so a single fill colours both.
 */
const FRUIT =
  'M48 30C30 18 10 30 12 56C14 76 28 96 40 92Q48 88 56 92C68 96 82 76 84 56C86 30 66 18 48 30ZM48 24C46 12 54 3 66 2C67 14 60 23 48 24Z';

/** Plain marks of our own for the sign-in buttons. */
export default {
  Facebook: initial('f', 79, '#ffffff', '#1f6fe0'),
  Google: initial('G', 79, '#e8442e', '#ffffff'),
  Apple: svg(96, 96, tag('path', { d: FRUIT, fill: '#ffffff' })),
} satisfies Pictures;
