/** Path data, around the origin unless told otherwise. */

export const oval = (rx: number, ry = rx, x = 0, y = 0) =>
  `M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0Z`;

export function slab(width: number, height: number, radius = 0, x = 0, y = 0): string {
  const [across, down] = [width - 2 * radius, height - 2 * radius];
  const corner = (dx: number, dy: number) => `a${radius} ${radius} 0 0 1 ${dx * radius} ${dy * radius}`;
  return (
    `M${x - across / 2} ${y - height / 2}h${across}${corner(1, 1)}v${down}${corner(-1, 1)}` +
    `h${-across}${corner(-1, -1)}v${-down}${corner(1, -1)}Z`
  );
}

/** The point at a distance from the origin, so many turns clockwise from the top. */
export function polar(radius: number, turns: number): string {
  const angle = turns * 2 * Math.PI;
  return `${(radius * Math.sin(angle)).toFixed(2)} ${(-radius * Math.cos(angle)).toFixed(2)}`;
}

const closed = (count: number, corner: (index: number) => string) =>
  `M${Array.from({ length: count }, (_, index) => corner(index)).join('L')}Z`;

export const polygon = (corners: number, radius: number) => closed(corners, (i) => polar(radius, i / corners));

export const star = (outer: number, inner = outer * 0.48, points = 5) =>
  closed(2 * points, (i) => polar(i % 2 ? inner : outer, i / (2 * points)));

/** Wedges from the origin, as wide as the gaps between them. */
export const wedges = (count: number, radius: number) =>
  closed(3 * count, (i) => (i % 3 ? polar(radius, (Math.floor(i / 3) + (i % 3 === 1 ? -0.25 : 0.25)) / count) : '0 0'));
