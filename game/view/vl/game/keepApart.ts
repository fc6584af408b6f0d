import type { Point, Size } from '#engine/math/geometry';
import { MathUtils } from '#game/utils/MathUtils';

/** What someone takes up around his place. */
export type Footprint = Point & Size;

const TRIES = 4;
const ROUNDING = 0.01;

const distance = (a: Point, b: Point) => Math.hypot(a.x - b.x, a.y - b.y);

/**
 * Has everyone stand at the free place nearest to his own, with his centre within reach of the middle, so that nobody
 * covers anyone. The first ones keep their places. The same places always give the same answer.
 */
export function keepApart(footprints: readonly Footprint[], reach: Point, keepingPlace = 1): Point[] {
  const fixed = footprints.slice(0, keepingPlace);
  let order = footprints.slice(keepingPlace);
  let best: { places: Map<Footprint, Point>; strayed: number } | undefined;
  for (let attempt = 0; attempt < TRIES; attempt++) {
    const places = new Map<Footprint, Point>(fixed.map((own) => [own, own]));
    for (const own of order) places.set(own, findFreePlace(own, places, reach));
    const strayed = (own: Footprint) => distance(own, places.get(own) ?? own);
    const total = order.reduce((sum, own) => sum + strayed(own) ** 2, 0);
    if (!best || total < best.strayed) best = { places, strayed: total };
    if (total === 0) break;
    // Whoever was driven far off chooses earlier next time.
    order = [...order].sort((a, b) => strayed(b) - strayed(a));
  }
  return footprints.map((own) => best?.places.get(own) ?? own);
}

/** The nearest free place is his own, or lies on the lines at which he just clears somebody. */
function findFreePlace(own: Footprint, taken: ReadonlyMap<Footprint, Point>, reach: Point): Point {
  const neighbours = [...taken].map(([{ width, height }, { x, y }]) => {
    return { x, y, clearX: (own.width + width) / 2, clearY: (own.height + height) / 2 };
  });
  const linesX = neighbours.flatMap(({ x, clearX }) => [x - clearX, x + clearX]);
  const linesY = neighbours.flatMap(({ y, clearY }) => [y - clearY, y + clearY]);
  const xs = fromNearest(own.x, linesX, reach.x);
  const ys = fromNearest(own.y, linesY, reach.y);
  const isFree = (place: Point) =>
    neighbours.every(
      ({ x, y, clearX, clearY }) =>
        Math.abs(place.x - x) > clearX - ROUNDING || Math.abs(place.y - y) > clearY - ROUNDING,
    );
  let best: Point = own;
  let shortest = Number.POSITIVE_INFINITY;
  for (const x of xs) {
    for (const y of ys) {
      const length = distance(own, { x, y });
      // The rest of the line is farther still.
      if (length >= shortest) break;
      if (isFree({ x, y })) [best, shortest] = [{ x, y }, length];
    }
  }
  return best;
}

const fromNearest = (own: number, lines: readonly number[], reach: number): number[] =>
  [own, ...lines]
    .map((line) => MathUtils.clamp(line, -reach, reach))
    .sort((a, b) => Math.abs(a - own) - Math.abs(b - own));
