/*
 * Draws a football as SVG text from the corners of an icosahedron. The corners are turned once, at
 * load; pentagons and seams are then derived from which corners are neighbours, and projected by
 * dropping z, which points at the viewer. Panels and shading are separate pictures in the same
 * frame, so they line up when laid over each other.
 */
import { radialGradient, svg, tag } from './svg';

type Vector = readonly number[];

/**
 * With corners made of 0, 1 and this ratio, every edge is exactly 2 long, which `areNeighbours`
 * relies on.
 */
const GOLDEN = (1 + Math.sqrt(5)) / 2;
const RADIUS = 96;

const mix = (a: Vector, b: Vector, share: number) => a.map((value, axis) => value + (b[axis] - value) * share);
const distance = (a: Vector, b: Vector) => Math.hypot(...a.map((value, axis) => value - b[axis]));
const turn = (a: number, b: number, by: number) => [
  a * Math.cos(by) - b * Math.sin(by),
  a * Math.sin(by) + b * Math.cos(by),
];

/** The corners of an icosahedron, turned off its axes: each is the middle of a pentagon. */
const CORNERS = [-1, 1]
  .flatMap((a) =>
    [-GOLDEN, GOLDEN].flatMap((b) => [
      [0, a, b],
      [a, b, 0],
      [b, 0, a],
    ]),
  )
  .map(([x, y, z]) => {
    // First a turn about the x axis, then one about y that starts from the tilted z. Turning keeps
    // distances, so edges stay 2 long.
    const [tiltedY, tiltedZ] = turn(y, z, 0.42);
    const [turnedX, turnedZ] = turn(x, tiltedZ, 0.22);
    return [turnedX, tiltedY, turnedZ];
  });

/**
 * The next larger distance between corners is about 3.24, so the tolerance only absorbs rounding.
 * A corner is no neighbour of itself.
 */
const areNeighbours = (a: Vector, b: Vector) => Math.abs(distance(a, b) - 2) < 0.01;

/** The straight way from one point to another, blown up onto the ball; what lies behind goes to the rim. */
function arc(from: Vector, to: Vector): string[] {
  return Array.from({ length: 9 }, (_, step) => {
    const [x, y, z] = mix(from, to, step / 8);
    // A negative z counts as 0, which stretches x and y to the full radius: 3 4 -5 becomes 57.6
    // 76.8, on the rim.
    const scale = RADIUS / Math.hypot(x, y, Math.max(z, 0));
    return `${(x * scale).toFixed(1)} ${(y * scale).toFixed(1)}`;
  });
}

function pentagon(corner: Vector): string {
  const ring = CORNERS.filter((other) => areNeighbours(corner, other));
  // Walks round the ring, each time to a neighbour of the last corner, as an outline in any other
  // order would cross itself. The first step has two candidates; taking one settles the direction.
  const ordered = [ring[0]];
  while (ordered.length < 5) {
    ordered.push(
      ...ring.filter((next) => !ordered.includes(next) && areNeighbours(next, ordered[ordered.length - 1])).slice(0, 1),
    );
  }
  const points = ordered.map((neighbour) => mix(corner, neighbour, 1 / 3));
  return `M${points.flatMap((point, index) => arc(point, points[(index + 1) % 5])).join('L')}Z`;
}

function seams(corner: Vector): string[] {
  const neighbours = CORNERS.filter((other) => areNeighbours(corner, other));
  return neighbours.map((other) => `M${arc(mix(corner, other, 1 / 3), mix(corner, other, 2 / 3)).join('L')}`);
}

/**
 * Children draw in a field of 200 units with 0 0 in its middle; a size of 400 scales them by 2.
 */
const framed = (size: number, ...children: string[]) =>
  svg(size, size, tag('g', { transform: `scale(${size / 200}) translate(100 100)` }, ...children));

/** The ball without light, so that it can spin beneath `footballShading`. */
export function footballPanels(size: number): string {
  // Corners slightly behind the rim stay, since a pentagon reaches up to 2/3 from its corner and
  // may come into view.
  const facing = CORNERS.filter(([, , z]) => z > -0.6);
  return framed(
    size,
    tag('circle', { r: RADIUS, fill: '#ffffff' }),
    tag('path', { d: facing.flatMap(seams).join(''), fill: 'none', stroke: '#8fa3cc', strokeWidth: 2.6 }),
    tag('path', {
      d: facing.map(pentagon).join(''),
      fill: '#14224d',
      stroke: '#14224d',
      strokeWidth: 2,
      strokeLinejoin: 'round',
    }),
  );
}

export const footballShading = (size: number): string =>
  framed(
    size,
    radialGradient('ballShade', [['#1c3f9400', 0.5], ['#1c3f9455', 0.78], '#0a1a4dbb'], { cx: 0.38, cy: 0.3, r: 0.76 }),
    radialGradient('ballGloss', ['#ffffff99', '#ffffff00']),
    tag('ellipse', { cx: -32, cy: -46, rx: 46, ry: 34, fill: 'url(#ballGloss)' }),
    tag('circle', { r: RADIUS, fill: 'url(#ballShade)', stroke: '#0a1538', strokeWidth: 6 }),
  );

export const football = (size: number): string => svg(size, size, footballPanels(size), footballShading(size));
