import { svg, tag } from '#assets/drawing/svg';
import { Vec3 } from '#engine/math/Vec3';

const [WIDTH, HEIGHT] = [512, 256];
const STEPS = [0, 1, 2, 3, 4, 5, 6, 7, 8].map((step) => step / 8);

/** The middles of the twelve pentagons: both poles, and a zigzag of ten around the equator. */
const CENTERS = [
  new Vec3(0, 1, 0),
  new Vec3(0, -1, 0),
  ...Array.from({ length: 10 }, (_, index) => {
    const around = (index * Math.PI) / 5;
    return new Vec3(2 * Math.sin(around), index % 2 ? 1 : -1, 2 * Math.cos(around)).normalize();
  }),
];

const neighboursOf = (center: Vec3) => CENTERS.filter((other) => other !== center && other.dot(center) > 0);
const arc = (from: Vec3, to: Vec3) => STEPS.map((step) => from.lerp(to, step).normalize());

/** A line over the ball as points on its map; it runs on over the map's edge rather than jump. */
function onMap(points: readonly Vec3[]): [x: number, y: number][] {
  let last = 0;
  return points.map(({ x, y, z }) => {
    const turn = Math.atan2(x, z) / (2 * Math.PI);
    last = turn + Math.round(last - turn);
    return [(last + 0.5) * WIDTH, (Math.acos(y) / Math.PI) * HEIGHT];
  });
}

function pentagon(center: Vec3): string {
  const neighbours = neighboursOf(center);
  const bearing = (other: Vec3) =>
    Math.atan2(other.dot(center.cross(neighbours[0])), other.cross(center).dot(neighbours[0].cross(center)));
  const corners = [...neighbours].sort((a, b) => bearing(a) - bearing(b)).map((other) => center.lerp(other, 1 / 3));
  const outline = onMap(corners.flatMap((corner, index) => arc(corner, corners[(index + 1) % 5])));
  // Around a pole the outline crosses the whole map, and closes along its edge.
  const edge = center.y > 0 ? 0 : HEIGHT;
  return `M${outline.join('L')}${Math.abs(center.y) === 1 ? `V${edge}H${outline[0][0]}` : ''}z`;
}

const seams = (center: Vec3): string[] =>
  neighboursOf(center).map((other) => `M${onMap(arc(center.lerp(other, 1 / 3), center.lerp(other, 0.5))).join('L')}`);

/** The classic ball of pentagons and hexagons, as a map of the world. */
export function ballSkin(leather: string, patch: string, seam: string): string {
  const pattern = [
    tag('path', { d: CENTERS.flatMap(seams).join(''), fill: 'none', stroke: seam, strokeWidth: 2.5 }),
    ...CENTERS.map((center) => tag('path', { d: pentagon(center), fill: patch, stroke: patch })),
  ];
  return svg(
    WIDTH,
    HEIGHT,
    tag('rect', { width: WIDTH, height: HEIGHT, fill: leather }),
    ...[-WIDTH, 0, WIDTH].map((shift) => tag('g', { transform: `translate(${shift})` }, ...pattern)),
  );
}
