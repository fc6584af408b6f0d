import { Euler, Vector3 } from 'three';
import { oval } from '../outlines';
import { clipped, fill, line, radial } from '../paint';
import { BLUE, GOLD, SILVER, type Tones } from './tones';

const RADIUS = 96;
const VIEW = new Euler(0.42, 0.2, 0.3);
const PHI = (1 + Math.sqrt(5)) / 2;

/** The corners of an icosahedron: a ball has a pentagon around each, and a seam in the middle third of each edge. */
const CORNERS = [-1, 1].flatMap((a) =>
  [-PHI, PHI].flatMap((b) => [new Vector3(0, a, b), new Vector3(a, b, 0), new Vector3(b, 0, a)]),
);
const adjacent = (a: Vector3, b: Vector3) => Math.abs(a.distanceTo(b) - 2) < 0.01;
const third = (from: Vector3, to: Vector3) => from.clone().lerp(to, 1 / 3);

/** Points along the surface; those on the far side are pushed out to the rim. */
function arc(from: Vector3, to: Vector3): string[] {
  return [0, 0.2, 0.4, 0.6, 0.8, 1].map((share) => {
    const point = from.clone().lerp(to, share);
    if (point.z < 0) point.z = 0;
    point.setLength(RADIUS);
    return `${point.x.toFixed(1)} ${point.y.toFixed(1)}`;
  });
}

function pentagon(centre: Vector3, neighbours: Vector3[]): string {
  const ring = [neighbours[0]];
  while (ring.length < 5) {
    ring.push(neighbours.filter((next) => !ring.includes(next) && adjacent(next, ring[ring.length - 1]))[0]);
  }
  const points = ring.map((neighbour) => third(centre, neighbour));
  if (points.every(({ z }) => z < 0)) return '';
  return `M${points.flatMap((point, i) => arc(point, points[(i + 1) % 5])).join('L')}Z`;
}

/** A football. As `spin` goes from 0 to 1 it rolls forward until it looks the same again. */
export function ball(leather: Tones = SILVER, patches: Tones = BLUE, spin = 0): string {
  const roll = new Euler(spin * Math.PI);
  const corners = CORNERS.map((corner) => corner.clone().applyEuler(roll).applyEuler(VIEW));
  let [pentagons, seams] = ['', ''];
  for (const corner of corners) {
    const neighbours = corners.filter((other) => adjacent(corner, other));
    pentagons += pentagon(corner, neighbours);
    for (const other of neighbours.filter(({ z }) => z <= corner.z && 2 * corner.z + z > 0)) {
      seams += `M${arc(third(corner, other), third(other, corner)).join('L')}`;
    }
  }
  const [disc, light] = [oval(RADIUS), { cx: 0.38, cy: 0.3, r: 0.75 }];
  return clipped(
    disc,
    radial(disc, [leather.shine, leather.light, leather.base], light),
    line(seams, 2.6, leather.shade),
    fill(pentagons, [patches.base, patches.shade, patches.deep]),
    line(pentagons, 2.6, patches.deep),
    radial(
      disc,
      [
        ['#ffffff66', 0],
        ['#ffffff00', 0.4],
        [`${leather.deep}00`, 0.6],
        [`${leather.deep}aa`, 1],
      ],
      light,
    ),
  );
}

export const goldenBall = (spin = 0) =>
  ball(GOLD, { ...GOLD, base: '#b8650a', shade: GOLD.deep, deep: '#5e2f02' }, spin);
