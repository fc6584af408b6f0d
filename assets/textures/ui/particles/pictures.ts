/*
 * Three small particle shapes, written directly as SVG.
 */
import type { Pictures } from '#assets/drawing/Picture';
import { blurred, svg, tag } from '#assets/drawing/svg';

/**
 * The control points lie only 3 units off the middle in x and y, which pulls the sides in to four
 * thin rays.
 */
const SPARK = 'M32 2Q35 29 62 32Q35 35 32 62Q29 35 2 32Q29 29 32 2Z';
/**
 * Its stroke of 5 adds 2.5 all round, so the tip at y 6 reaches 3.5.
 */
const STAR = 'M32 6L39.5 23.5L58 25L44 37.5L48 56L32 46L16 56L20 37.5L6 25L24.5 23.5Z';

/** White, so that a particle system can give them any colour. */
export default {
  Confetti: svg(32, 20, tag('rect', { width: 32, height: 20, rx: 3, fill: '#fff' })),
  Spark: svg(
    64,
    64,
    blurred(12, tag('circle', { cx: 32, cy: 32, r: 12, fill: '#ffffffaa' })),
    tag('path', { d: SPARK, fill: '#fff' }),
  ),
  Star: svg(64, 64, tag('path', { d: STAR, fill: '#fff', stroke: '#fff', strokeWidth: 5, strokeLinejoin: 'round' })),
} satisfies Pictures;
