/*
 * Builds a round target from five wedges that lie together as a disc until a clip flings them
 * apart. Each mesh is modelled around the middle of its wedge and its node is placed at that
 * middle, so a wedge turns about itself and not about the centre of the disc. The clips act on the
 * inner `Aim` node and the parts below it, which leaves the outer node free for whoever places,
 * moves or scales the whole target.
 */
import { Mesh } from '#engine/3d/Mesh';
import { shares } from '#engine/3d/MeshBuilder';
import { MeshRenderer } from '#engine/3d/MeshRenderer';
import { Animation } from '#engine/animation/Animation';
import { AnimationClip, type NodeTracks } from '#engine/animation/AnimationClip';
import { Vec3 } from '#engine/math/Vec3';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { Colors } from '#kit';
import { dice } from '../../../models/dice';

const [RADIUS, THICKNESS] = [0.6, 0.1];
/**
 * Counted from 1, which the angles rely on: part 1 covers the turn from 0 to 1/5, with its middle
 * at 1/10.
 */
const PARTS = [1, 2, 3, 4, 5];
/** From the middle outward. */
const RINGS = [Colors.gold, Colors.red, Colors.white, Colors.red, Colors.white];

/**
 * Angles are in turns, counterclockwise from +x: a quarter turn gives (0, radius).
 */
const pointAt = (turns: number, radius: number, z = 0) =>
  new Vec3(radius * Math.cos(turns * 2 * Math.PI), radius * Math.sin(turns * 2 * Math.PI), z);

/** The middle of a part's wedge, which it tumbles about. */
const middleOf = (part: number) => pointAt((part - 0.5) / PARTS.length, RADIUS * 0.6);

const wedge = (part: number) =>
  new Mesh((builder) => {
    // Points are taken relative to the wedge's middle, which the node's position adds again.
    const arc = (radius: number, z: number) =>
      shares(8).map((share) => ({ at: pointAt((part - share) / PARTS.length, radius, z).sub(middleOf(part)) }));
    const [front, back] = [THICKNESS / 2, -THICKNESS / 2];
    for (const [ring, color] of RINGS.entries()) {
      // Rings are 0.12 wide, so ring 1 reaches from 0.12 to 0.24. The floor of 0.001 keeps the
      // inner edge of ring 0 from collapsing into a single point. The back sheet below takes its
      // arcs in the opposite order, so that it faces -z.
      const [inner, outer] = [ring, ring + 1].map((edge) => Math.max((RADIUS * edge) / RINGS.length, 0.001));
      builder.sheet([arc(inner, front), arc(outer, front)], { color });
      builder.sheet([arc(outer, back), arc(inner, back)], { color });
    }
    // The rim, which joins the front to the back along the outer edge.
    builder.sheet([arc(RADIUS, front), arc(RADIUS, back)], { color: Colors.gold });
  });

/**
 * Made once and shared by all targets.
 */
const wedges = PARTS.map(wedge);

/**
 * The disc swells slightly past its size and settles while it makes one full turn. `scaleZ` has
 * the same keys as `scale`, so the thickness grows in step.
 */
const appear = new AnimationClip('Aim_appear', {
  self: {
    scale: [
      [0, 0],
      [0.55, 1.05, 'quadOut'],
      [0.75, 1, 'sineInOut'],
    ],
    scaleZ: [
      [0, 0],
      [0.55, 1.05, 'quadOut'],
      [0.75, 1, 'sineInOut'],
    ],
    angleY: [
      [0, -360],
      [0.75, 0, 'cubicOut'],
    ],
  },
});

const SHATTER_SECONDS = 0.92;

/**
 * Part 1 starts at about (0.29, 0.21), rises to 0.77 in a quarter of a second and ends at (1.31,
 * -1.49). The first keys equal the resting place, so nothing jumps when the target breaks. The
 * wedge stays opaque until 0.65 seconds and then fades out.
 */
function flyingOff(part: number): NodeTracks {
  const { x, y } = middleOf(part);
  // A roll of 0.5 means no turn at all, a roll of 1 means 450 degrees. The clip is built once, so
  // all targets break in the same way.
  const tumble = (axis: number) =>
    [
      [0, 0],
      [SHATTER_SECONDS, (dice(part, axis, 0) - 0.5) * 900],
    ] as const;
  return {
    x: [
      [0, x],
      [SHATTER_SECONDS, x * 4.5, 'quadOut'],
    ],
    y: [
      [0, y],
      [0.25, y * 2 + 0.35, 'quadOut'],
      [SHATTER_SECONDS, y - 1.7, 'quadIn'],
    ],
    z: [
      [0, 0],
      [SHATTER_SECONDS, -0.9, 'quadOut'],
    ],
    angleX: tumble(1),
    angle: tumble(2),
    opacity: [
      [0.65, 255],
      [SHATTER_SECONDS, 0],
    ],
  };
}

/**
 * These paths have to match the names that `Bullseye` gives its parts.
 */
const shatter = new AnimationClip('Aim_shatter', {
  paths: Object.fromEntries(PARTS.map((part) => [`Aim_part_${part}`, flyingOff(part)])),
});

/** A round target that faces +z, made of the wedges into which it breaks. */
export const Bullseye = (node: NodeProps) => (
  <node {...node}>
    <node name="Aim">
      <Animation clips={[appear, shatter]} />
      {PARTS.map((part, index) => (
        <node name={`Aim_part_${part}`} x={middleOf(part).x} y={middleOf(part).y}>
          <MeshRenderer mesh={wedges[index]} castsShadow />
        </node>
      ))}
    </node>
  </node>
);
