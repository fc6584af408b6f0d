import { createHash } from 'node:crypto';
import { linearGradient, tag } from '#assets/drawing/svg';

export type XY = readonly [x: number, y: number];
/** A colour in the light and in the shade. */
export type Tone = readonly [lit: string, shaded: string];

export const INK = '#0a1233';
const RIM_LIGHT = '#d9f3ff';

export const between = (a: XY, b: XY, share: number): XY => [
  a[0] + (b[0] - a[0]) * share,
  a[1] + (b[1] - a[1]) * share,
];

export const degreesFrom = (a: XY, b: XY): number => (Math.atan2(b[1] - a[1], b[0] - a[0]) * 180) / Math.PI;

export function rotated([x, y]: XY, degrees: number): XY {
  const [cos, sin] = [Math.cos((degrees * Math.PI) / 180), Math.sin((degrees * Math.PI) / 180)];
  return [x * cos - y * sin, x * sin + y * cos];
}

export const at = ([x, y]: XY, degrees: number, ...children: string[]): string =>
  tag('g', { transform: `translate(${x} ${y}) rotate(${degrees})` }, ...children);

/** A limb with its half widths at the start, the muscle and the end. It starts round; `hem` cuts its end straight. */
export function limb(from: XY, to: XY, [start, muscle, end]: readonly number[], hem = false): string {
  const length = Math.hypot(to[0] - from[0], to[1] - from[1]);
  const point = (along: number, across: number) => {
    const [x, y] = rotated([along * length, across], degreesFrom(from, to));
    return `${(from[0] + x).toFixed(1)} ${(from[1] + y).toFixed(1)}`;
  };
  const tip = hem ? `Q${point(1 + end / length / 2, 0)} ${point(1, end)}` : `A${end} ${end} 0 0 1 ${point(1, end)}`;
  return (
    `M${point(0, -start)}C${point(0.35, -muscle)} ${point(0.6, -(muscle + end) / 2)} ${point(1, -end)}${tip}` +
    `C${point(0.6, (muscle + end) / 2)} ${point(0.35, muscle)} ${point(0, start)}A${start} ${start} 0 0 1 ${point(0, -start)}Z`
  );
}

/** A cartoon's solid: outlined, shaded on the lower left and rimmed by the floodlights. `print` is painted on it. */
export function solid(shapes: string | string[], [lit, shaded]: Tone, print = '', depth = 14): string {
  const outlines = [shapes].flat();
  const id = `solid${createHash('sha1')
    .update(outlines.join() + depth)
    .digest('hex')
    .slice(0, 8)}`;
  const all = (attributes: object) => outlines.map((d) => tag('path', { d, ...attributes })).join('');
  /** What the solid leaves uncovered of itself when it is moved. */
  const crescent = (name: string, x: number, y: number, fill: string, opacity: number) =>
    tag('mask', { id: id + name }, all({ fill: '#fff' }), all({ fill: '#000', transform: `translate(${x} ${y})` })) +
    tag('g', { mask: `url(#${id}${name})`, opacity }, all({ fill }));
  return [
    all({ fill: INK, stroke: INK, strokeWidth: 11, strokeLinejoin: 'round' }),
    all({ fill: lit }),
    crescent('shade', depth, -depth * 0.8, shaded, 0.7),
    tag('clipPath', { id }, all({})),
    tag('g', { clipPath: `url(#${id})` }, print),
    linearGradient('rounding', ['#ffffff24', ['#ffffff00', 0.4], ['#2a145000', 0.5], '#2a145030'], {
      x1: 0.7,
      x2: 0.3,
    }),
    tag('g', { clipPath: `url(#${id})` }, tag('path', { d: outlines.join(''), fill: 'url(#rounding)' })),
    crescent('rim', -4, 5, RIM_LIGHT, 0.6),
  ].join('');
}
