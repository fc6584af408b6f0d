/*
 * Builds the goal, its net and the clips that make the net bulge when it is hit. One grid of knots
 * serves as both the vertices of the back net and the bones that move it, so a clip has only to
 * shift bones. The frame, the bars and the net share one skeleton.
 */
import { Material3D } from '#engine/3d/Material3D';
import { Mesh } from '#engine/3d/Mesh';
import { shares, type Vertex } from '#engine/3d/MeshBuilder';
import { SkeletalAnimation } from '#engine/3d/SkeletalAnimation';
import { type PoseKey, SkeletalClip } from '#engine/3d/SkeletalClip';
import { type Pose, Skeleton } from '#engine/3d/Skeleton';
import { Vec3 } from '#engine/math/Vec3';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { MeshPair } from './parts';

/**
 * The radius of posts and bar. It is added to the measures below, so the clear opening stays 7.32
 * by 2.44 metres.
 */
const POST = 0.065;
/** To the middle of the posts and the bar. */
export const GOAL = { half: 3.66 + POST, height: 2.44 + POST, depth: 1.8 };
const { half: HALF, height: HEIGHT, depth: DEPTH } = GOAL;

/** The back of the net is a grid, and each of its inner knots a bone. */
const knots = shares(4).map((up, row) =>
  shares(10).map((across, column) => ({
    at: new Vec3((2 * across - 1) * HALF, up * HEIGHT, -DEPTH),
    bone: across % 1 === 0 || up % 1 === 0 ? 'frame' : `knot${row}_${column}`,
  })),
);
/**
 * The knots on the border belong to the frame and get no pose in bulge, so the back net stays
 * attached at its edges while the inside swings.
 */
const looseKnots = knots.flat().filter(({ bone }) => bone !== 'frame');
const skeleton = new Skeleton([
  { name: 'frame', joint: Vec3.ZERO },
  ...looseKnots.map(({ bone, at }) => ({ name: bone, joint: at })),
]);

const frame = new Mesh((builder) => {
  builder.rod(new Vec3(-HALF, HEIGHT), new Vec3(HALF, HEIGHT), POST, {}, 12);
  for (const x of [-HALF, HALF]) {
    builder.rod(new Vec3(x), new Vec3(x, HEIGHT), POST, {}, 12);
    // Rounds off the corner where the ends of the post and the bar meet.
    builder.ellipsoid(new Vec3(x, HEIGHT), Vec3.ONE.scale(POST));
  }
}, skeleton);

const bars = new Mesh((builder) => {
  const bar = (from: Vec3, to: Vec3) => builder.rod(from, to, 0.022, { color: '#b9c6e4' }, 6);
  // The lower bars are raised by about their own radius, so that they lie on the ground instead of
  // sinking halfway into it.
  for (const y of [0.02, HEIGHT]) {
    bar(new Vec3(-HALF, y, -DEPTH), new Vec3(HALF, y, -DEPTH));
    for (const x of [-HALF, HALF]) bar(new Vec3(x, y), new Vec3(x, y, -DEPTH));
  }
  for (const x of [-HALF, HALF]) bar(new Vec3(x, 0, -DEPTH), new Vec3(x, HEIGHT, -DEPTH));
}, skeleton);

/** Its texture coordinates are metres. */
const net = new Mesh((builder) => {
  builder.sheet(knots.map((row) => row.map((knot): Vertex => ({ ...knot, uv: [knot.at.x, knot.at.y] }))));
  // Each panel takes as texture coordinates the two directions it extends in, here x and z, so the
  // cords keep the same spacing of 0.16 metres all over.
  const top = (x: number, z: number): Vertex => ({ at: new Vec3(x, HEIGHT, z), uv: [x, z] });
  builder.polygon([top(-HALF, 0), top(HALF, 0), top(HALF, -DEPTH), top(-HALF, -DEPTH)]);
  for (const x of [-HALF, HALF]) {
    const side = (y: number, z: number): Vertex => ({ at: new Vec3(x, y, z), uv: [z, y] });
    // The corners go round in the same order at both posts, so the two panels face the same way;
    // the doubleSided material shows them from either side.
    builder.polygon([side(0, 0), side(0, -DEPTH), side(HEIGHT, -DEPTH), side(HEIGHT, 0)]);
  }
}, skeleton);

// A cord thinner than a pixel is drawn a pixel wide and paler, so that a far net is a veil and does not shimmer.
const CORDS = `
vec4 surface(vec4 color) {
  const float CORD = 0.085;
  vec2 meshes = vUv / 0.16;
  vec2 pixel = fwidth(meshes);
  vec2 drawn = max(vec2(CORD), pixel);
  vec2 cord = clamp((drawn / 2.0 - abs(fract(meshes) - 0.5)) / pixel + 0.5, 0.0, 1.0) * CORD / drawn;
  cord = mix(cord, vec2(CORD), smoothstep(0.25, 0.6, pixel));
  return vec4(color.rgb, 0.95 * (cord.x + cord.y - cord.x * cord.y));
}`;

const paint = new Material3D();
const cords = new Material3D({}, { shader: CORDS, blend: 'alpha', unlit: true, doubleSided: true });

/** The net gives way around the point, and swings out. */
function bulge(name: string, x: number, y: number): SkeletalClip {
  const pushed = (depth: number): Pose =>
    Object.fromEntries(
      looseKnots.map(({ bone, at }) => {
        // The push fades with distance from the point: all of it there, about 0.54 a metre away
        // and 0.08 at two metres.
        const share = Math.exp(-((at.x - x) ** 2 + (at.y - y) ** 2) / 1.6);
        // Three angles come first, then the shift: for a depth of 0.7 the knot at the point goes
        // 0.7 back and 0.14 up.
        return [bone, [0, 0, 0, 0, 0.2 * depth * share, -depth * share]];
      }),
    );
  // Negative depths swing toward the pitch, and the closing 0 brings the net to rest. The keys
  // fall at 0, 0.12, 0.34, 0.56, 0.78 and 1 second, so the first push is the quickest.
  const swings = [0, 0.7, -0.22, 0.14, -0.05, 0];
  return new SkeletalClip(
    name,
    swings.map((depth, index): PoseKey => [Math.max(index * 0.22 - 0.1, 0), pushed(depth)]),
  );
}

const clips = [
  bulge('netSide', 2.9, 1.4),
  bulge('netCenter', 0, 1.6),
  bulge('penaltyNet10', 2.7, 0.6),
  bulge('penaltyNet12', 2.7, 1.8),
  bulge('penaltyNet30', 0.9, 0.6),
  bulge('penaltyNet32', 0.9, 1.8),
];

/** Stands on the goal line through its origin, open toward +z. */
export const Goal = ({ children, ...node }: NodeProps) => (
  <node name="Gates" {...node}>
    <SkeletalAnimation skeleton={skeleton} clips={clips} />
    <MeshPair names={['gates1', 'gates1_rN']} mesh={frame} material={paint} castsShadow />
    <MeshPair names={['gatesbars', 'gatesbars_rN']} mesh={bars} material={paint} />
    <MeshPair names={['gatesNet', 'gatesNet_rN']} mesh={net} material={cords} />
    {children}
  </node>
);
