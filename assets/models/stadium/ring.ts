import { type MeshBuilder, shares } from '#engine/3d/MeshBuilder';
import type { Color } from '#engine/math/Color';
import { Vec3 } from '#engine/math/Vec3';
import { PITCH_LENGTH, PITCH_WIDTH } from './measures';

/** A place in the cut through the stands: metres out from the advertising boards, and up. */
export type Level = readonly [out: number, y: number];

interface Post {
  readonly at: Vec3;
  readonly outward: Vec3;
}

/** The stretch of the stands between two aisles; its ends are named as seen from the pitch. */
export interface Block {
  readonly left: Post;
  readonly right: Post;
}

const [CORNER, MARGIN] = [9, 5.5];
const [REACH_X, REACH_Z] = [PITCH_WIDTH / 2 + MARGIN - CORNER, PITCH_LENGTH / 2 + MARGIN - CORNER];

/** The blocks of one straight and of the bend that follows it, turned by so many quarters. */
function postsOf(quarter: number): Post[] {
  const heading = (turn: number) => new Vec3(Math.sin((turn * Math.PI) / 2), 0, -Math.cos((turn * Math.PI) / 2));
  const [half, reach, blocks] = quarter % 2 ? [REACH_Z, REACH_X, 8] : [REACH_X, REACH_Z, 5];
  const post = (along: number, outward: Vec3): Post => ({
    at: heading(quarter)
      .scale(reach)
      .add(heading(quarter + 1).scale(along))
      .add(outward.scale(CORNER)),
    outward,
  });
  return [
    ...shares(blocks).map((share) => post((2 * share - 1) * half, heading(quarter))),
    ...[1, 2].map((third) => post(half, heading(quarter + third / 3))),
  ];
}

export const BLOCKS: readonly Block[] = [0, 1, 2, 3]
  .flatMap(postsOf)
  .map((left, index, posts) => ({ left, right: posts[(index + 1) % posts.length] }));

/** @param share from the block's left end to its right */
export function pointOf({ left, right }: Block, [out, y]: Level, share: number): Vec3 {
  const [from, to] = [left, right].map(({ at, outward }) => at.add(outward.scale(out)));
  return from.lerp(to, share).add({ x: 0, y });
}

export const widthOf = (block: Block, level: Level): number =>
  pointOf(block, level, 0).distanceTo(pointOf(block, level, 1));

interface BandLook {
  /** At the first level and at the second. */
  readonly colors?: readonly [Color | string, Color | string];
  readonly texture?: readonly [left: number, top: number, right: number, bottom: number];
  /** Metres left free at both ends. */
  readonly inset?: number;
}

/** A face along a block, from one level to another: the lower one first for a face that looks at the pitch. */
export function addBand(builder: MeshBuilder, block: Block, from: Level, to: Level, look: BandLook): void {
  const { colors = [], texture: [left, top, right, bottom] = [0, 0, 1, 1], inset = 0 } = look;
  const share = inset / widthOf(block, from);
  const [first = '#fff', second = '#fff'] = colors;
  builder.polygon([
    { at: pointOf(block, from, share), uv: [left, bottom], color: first },
    { at: pointOf(block, from, 1 - share), uv: [right, bottom], color: first },
    { at: pointOf(block, to, 1 - share), uv: [right, top], color: second },
    { at: pointOf(block, to, share), uv: [left, top], color: second },
  ]);
}
