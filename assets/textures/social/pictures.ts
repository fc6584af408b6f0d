/*
 * Composes two illustrations, a trophy before a cloud and three round portraits, each with a
 * badge. The portraits fill their discs from a gradient called `backdrop`, which the surrounding
 * drawing has to define, as `Friends` does.
 */
import { emoji } from '#assets/drawing/emoji';
import { football } from '#assets/drawing/football';
import type { Pictures } from '#assets/drawing/Picture';
import { line } from '#assets/drawing/paint';
import { linearGradient, place, radialGradient, svg, tag } from '#assets/drawing/svg';
import { defender, striker, winger } from '../loading/players';
import { INK, solid } from '../loading/shapes';

const CLOUD = 'M150 430A110 110 0 0 1 130 214A130 130 0 0 1 330 104A120 120 0 0 1 540 184A124 124 0 0 1 570 430Z';

/** A round portrait of a footballer whose head lies `headX` right of the hips. */
function portrait(figure: string, headX: number, x: number, y: number, radius: number, ring: string): string {
  // The id is made from `x`, so portraits in one drawing need different x positions, or they would
  // share a clip.
  const id = `portrait${x}`;
  const disc = { cx: x, cy: y, r: radius };
  // Read from right to left: the head's point goes to the origin, is scaled, and then moves to the
  // disc. With `headX` 62, x 492 lands on the striker's 400.
  const transform = `translate(${x} ${y}) scale(${radius / 165}) translate(${-430 - headX} -286)`;
  return [
    tag('clipPath', { id }, tag('circle', disc)),
    tag('circle', { ...disc, r: radius + 14, fill: ring, stroke: INK, strokeWidth: 8 }),
    tag('circle', { ...disc, fill: 'url(#backdrop)' }),
    tag('g', { clipPath: `url(#${id})` }, tag('g', { transform }, figure)),
  ].join('');
}

/**
 * Brings its own gradient with a fixed id, and each drawing uses one badge, so the id occurs once
 * in it.
 */
const badge = (x: number, y: number, sign: string) =>
  tag(
    'g',
    { transform: `translate(${x} ${y})` },
    linearGradient('badge', ['#7dff8f', '#22b84a']),
    tag('circle', { r: 62, fill: 'url(#badge)', stroke: INK, strokeWidth: 8 }),
    line(sign, 18, '#ffffff'),
  );

/**
 * The striker comes after the other two, so that his larger ring overlaps theirs.
 */
export default {
  SaveProgress: svg(
    720,
    480,
    solid(CLOUD, ['#e9f5ff', '#8db8f5'], '', 26),
    place(emoji('trophy', 300), 210, 112),
    place(football(140), 100, 316),
    badge(580, 400, 'M-28 2L-8 24L30 -22'),
  ),
  Friends: svg(
    800,
    460,
    radialGradient('backdrop', ['#bfe6ff', '#3f8cf0']),
    portrait(defender(), 78, 140, 250, 118, '#ffffff'),
    portrait(winger(), 24, 660, 250, 118, '#ffffff'),
    portrait(striker(), 62, 400, 210, 172, '#ffd257'),
    badge(530, 376, 'M-28 0H28M0 -28V28'),
  ),
} satisfies Pictures;
