/** Small helpers for writing SVG by code. */

type Attributes = Record<string, string | number | undefined>;

/** `tag('circle', { r: 4, strokeWidth: 2 })`; the presentation attributes may be written in camel case. */
export function tag(name: string, attributes: Attributes, ...children: string[]): string {
  const written = Object.entries(attributes)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => ` ${key.replace(/^(stroke|fill|stop|clip|flood)([A-Z])/, hyphenate)}="${value}"`);
  return `<${name}${written.join('')}>${children.join('')}</${name}>`;
}

const hyphenate = (_: string, head: string, letter: string) => `${head}-${letter.toLowerCase()}`;

export function svg(width: number, height: number, ...children: string[]): string {
  const viewBox = `0 0 ${width} ${height}`;
  return tag('svg', { xmlns: 'http://www.w3.org/2000/svg', width, height, viewBox }, ...children);
}

/** Puts a whole picture into another, its top left corner at (x, y). */
export function place(picture: string, x: number, y: number, angle = 0): string {
  return tag('g', { transform: `translate(${x} ${y}) rotate(${angle})` }, picture);
}

/** A colour, spread evenly with its neighbours, or a colour at a place from 0 to 1. */
export type Stop = string | readonly [color: string, at: number];

function stops(list: readonly Stop[]): string[] {
  return list.map((stop, index) => {
    const [stopColor, offset] = typeof stop === 'string' ? [stop, index / Math.max(1, list.length - 1)] : stop;
    return tag('stop', { offset, stopColor });
  });
}

/** A gradient to fill with as `url(#id)`; from top to bottom unless the attributes say otherwise. */
export function linearGradient(id: string, colors: readonly Stop[], attributes: Attributes = {}): string {
  return tag('linearGradient', { id, x2: 0, y2: 1, ...attributes }, ...stops(colors));
}

export function radialGradient(id: string, colors: readonly Stop[], attributes: Attributes = {}): string {
  return tag('radialGradient', { id, ...attributes }, ...stops(colors));
}

/** Blurs as far as a CSS shadow of that blur radius does. */
export function blurred(radius: number, ...children: string[]): string {
  if (radius === 0) return children.join('');
  const id = `blur${radius}`;
  const filter = tag(
    'filter',
    { id, x: '-100%', y: '-100%', width: '300%', height: '300%', 'color-interpolation-filters': 'sRGB' },
    tag('feGaussianBlur', { stdDeviation: radius / 2 }),
  );
  return filter + tag('g', { filter: `url(#${id})` }, ...children);
}
