import { type Euler, Vector3 } from 'three';

export const BALL_RADIUS = 96;
const PHI = (1 + Math.sqrt(5)) / 2;

/** The corners of an icosahedron: a ball has a pentagon around each, and a seam in the middle third of each edge. */
const CORNERS = [-1, 1].flatMap((a) =>
  [-PHI, PHI].flatMap((b) => [new Vector3(0, a, b), new Vector3(a, b, 0), new Vector3(b, 0, a)]),
);

const adjacent = (a: Vector3, b: Vector3) => Math.abs(a.distanceTo(b) - 2) < 0.01;
const third = (from: Vector3, to: Vector3) => from.clone().lerp(to, 1 / 3);

/** A pentagon and what lies around it. The viewer is at +z. */
interface Patch {
  middle: Vector3;
  corners: Vector3[];
  /** The middles of the five nearest patches. */
  neighbours: Vector3[];
}

/** The twelve patches of a ball, after each of the turns. */
export function patchesOf(...turns: Euler[]): Patch[] {
  const middles = CORNERS.map((corner) => turns.reduce((point, turn) => point.applyEuler(turn), corner.clone()));
  return middles.map((middle) => {
    const neighbours = middles.filter((other) => adjacent(middle, other));
    const ring = [neighbours[0]];
    while (ring.length < 5) {
      ring.push(neighbours.filter((next) => !ring.includes(next) && adjacent(next, ring[ring.length - 1]))[0]);
    }
    return { middle, neighbours, corners: ring.map((neighbour) => third(middle, neighbour)) };
  });
}

/** Points along the surface; those on the far side are pushed out to the rim. */
function arc(from: Vector3, to: Vector3, steps: number): string[] {
  return Array.from({ length: steps + 1 }, (_, step) => {
    const point = from.clone().lerp(to, step / steps);
    if (point.z < 0) point.z = 0;
    point.setLength(BALL_RADIUS);
    return `${point.x.toFixed(1)} ${point.y.toFixed(1)}`;
  });
}

/** Path data, with each side bent in so many steps. */
export const pentagon = ({ corners }: Patch, steps: number) =>
  `M${corners.flatMap((corner, i) => arc(corner, corners[(i + 1) % 5], steps)).join('L')}Z`;

/** Path data of the seam between the patches with these middles. */
export const seam = (from: Vector3, to: Vector3, steps: number) =>
  `M${arc(third(from, to), third(to, from), steps).join('L')}`;
