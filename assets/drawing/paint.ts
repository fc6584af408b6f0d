/**
 * Painting around the origin. A motif is a piece of SVG that fills about -100 to 100 both ways;
 * `at` puts motifs together, and `scene` makes a picture of them.
 */
import { createHash } from 'node:crypto';
import { emoji } from './emoji';
import { linearGradient, place, radialGradient, type Stop, svg, tag } from './svg';

type Attributes = Parameters<typeof tag>[1];

/** Motifs meet in one picture, so an id follows from what it names. */
const idOf = (...content: unknown[]) =>
  `d${createHash('sha1').update(JSON.stringify(content)).digest('hex').slice(0, 8)}`;

/** A picture with the origin in its middle. */
export const scene = (width: number, height: number, ...motifs: string[]) =>
  svg(width, height, at({ x: width / 2, y: height / 2 }, ...motifs));

/** A square picture that its motifs fill. */
export const bare = (size: number, ...motifs: string[]) => scene(size, size, at({ scale: size / 200 }, ...motifs));

/** A square picture of motifs, on a shadow that sets them off from any ground. */
export const icon = (size: number, ...motifs: string[]) => bare(size, at({ scale: 0.92 }, shadowed(4, ...motifs)));

export function at(where: { x?: number; y?: number; scale?: number; angle?: number }, ...motifs: string[]): string {
  const { x = 0, y = 0, scale = 1, angle = 0 } = where;
  return tag('g', { transform: `translate(${x} ${y}) rotate(${angle}) scale(${scale})` }, ...motifs);
}

export type Spot = readonly [x: number, y: number, scale: number, angle?: number];

export const scattered = (motif: string, ...spots: Spot[]) =>
  spots.map(([x, y, scale, angle]) => at({ x, y, scale, angle }, motif)).join('');

export const mirrored = (...motifs: string[]) => motifs.join('') + tag('g', { transform: 'scale(-1 1)' }, ...motifs);

export const faded = (opacity: number, ...motifs: string[]) => tag('g', { opacity }, ...motifs);

export const times = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

/** Drawn a little larger, since an emoji has a margin of its own. */
export const emojiMotif = (name: string) => place(emoji(name, 214), -107, -107);

export const ACROSS = { x2: 1, y2: 0 };
export const SLANTED = { x2: 0.7, y2: 1 };

/** One colour, or a gradient: downward unless a direction is given. */
export type Paint = string | readonly Stop[];

function painted(d: string, paint: Paint, direction: Attributes, use: (color: string) => Attributes): string {
  if (typeof paint === 'string') return tag('path', { d, ...use(paint) });
  const id = idOf(paint, direction);
  return linearGradient(id, paint, direction) + tag('path', { d, ...use(`url(#${id})`) });
}

export const fill = (d: string, paint: Paint, direction: Attributes = {}) =>
  painted(d, paint, direction, (color) => ({ fill: color }));

const ROUNDED = { strokeLinecap: 'round', strokeLinejoin: 'round' };

export const line = (d: string, strokeWidth: number, paint: Paint, direction: Attributes = {}) =>
  painted(d, paint, direction, (stroke) => ({ fill: 'none', stroke, strokeWidth, ...ROUNDED }));

/** A filled shape grown by `radius`, which rounds its corners. */
export const plump = (d: string, radius: number, paint: Paint, direction: Attributes = {}) =>
  painted(d, paint, direction, (color) => ({ fill: color, stroke: color, strokeWidth: 2 * radius, ...ROUNDED }));

export function radial(d: string, colors: readonly Stop[], centre: Attributes = {}): string {
  const id = idOf('radial', colors, centre);
  return radialGradient(id, colors, centre) + tag('path', { d, fill: `url(#${id})` });
}

export function clipped(d: string, ...motifs: string[]): string {
  const id = idOf(d);
  return tag('clipPath', { id }, tag('path', { d })) + tag('g', { clipPath: `url(#${id})` }, ...motifs);
}

function filtered(steps: string[], ...motifs: string[]): string {
  const id = idOf(steps);
  const region = { x: '-20%', y: '-20%', width: '140%', height: '140%', 'color-interpolation-filters': 'sRGB' };
  return tag('filter', { id, ...region }, ...steps) + tag('g', { filter: `url(#${id})` }, ...motifs);
}

export function shadowed(depth: number, ...motifs: string[]): string {
  const shadow = { dx: 0, dy: depth, stdDeviation: depth * 0.6, floodColor: '#050b22', floodOpacity: 0.5 };
  return filtered([tag('feDropShadow', shadow)], ...motifs);
}

/** Gives flat shapes a body: light on the upper left edges, shade on the lower right ones. */
export function embossed(depth: number, ...motifs: string[]): string {
  const edge = (toward: number, floodColor: string, floodOpacity: number, over: string, result: string) => [
    tag('feOffset', { in: 'soft', dx: toward * depth * 0.5, dy: toward * depth, result: 'moved' }),
    tag('feFlood', { floodColor, floodOpacity }),
    tag('feComposite', { in2: 'moved', operator: 'out' }),
    tag('feComposite', { in2: over, operator: 'atop', result }),
  ];
  const steps = [
    tag('feGaussianBlur', { in: 'SourceAlpha', stdDeviation: depth * 0.55, result: 'soft' }),
    ...edge(-1, '#2a1030', 0.42, 'SourceGraphic', 'shaded'),
    ...edge(1, '#ffffff', 0.7, 'shaded', 'lit'),
  ];
  return filtered(steps, ...motifs);
}
