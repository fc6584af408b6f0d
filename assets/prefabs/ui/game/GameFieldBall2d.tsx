/*
 * The flat ball of the field with its shadow and two sets of clips. A pass makes the ball hop,
 * shrinks the shadow as it rises and turns the ball; a roll only turns it. The sets sit on
 * different nodes and turn different ones, `RotationContent` for a pass and `RotationOffset`
 * inside it for a roll, so their angles add up instead of overwriting each other. Clips reach
 * nodes by path, so names in the tree and in the clips must agree.
 */
import { Animation } from '#engine/animation/Animation';
import { AnimationClip } from '#engine/animation/AnimationClip';
import type { KeyData } from '#engine/animation/Track';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { Colors, Image, skinPath } from '#kit';

const SIZE = 48;
const PASS_SECONDS = 0.7;
const TURNS = Object.entries({ Left: 360, Right: -360 });

/** The heights of the hops of a lob, a bouncing pass and a flat one. */
const PASSES = [
  [90, 16],
  [52, 22, 7],
  [22, 13, 7, 3],
];

/** Up and down once for each height; as under gravity, a hop lasts as long as the root of its height. */
function hops(heights: number[], valueAt: (height: number) => number): KeyData<number>[] {
  // Only the ratios of these sums count, so the roots need no unit.
  const lengthOf = (some: number[]) => some.reduce((sum, height) => sum + Math.sqrt(height), 0);
  // The moment when so many hops are done. For heights 90 and 16 the roots are 9.49 and 4, so the
  // first hop ends at 0.7 * 9.49 / 13.49 = 0.49 and the second at 0.7.
  const after = (count: number) => PASS_SECONDS * (lengthOf(heights.slice(0, count)) / lengthOf(heights));
  // The top lies halfway through each hop. Slowing on the way up and speeding up on the way down
  // gives the curve of a thrown ball.
  const keys = heights.flatMap((height, hop): KeyData<number>[] => [
    [(after(hop) + after(hop + 1)) / 2, valueAt(height), 'quadOut'],
    [after(hop + 1), valueAt(0), 'quadIn'],
  ]);
  return [[0, valueAt(0)], ...keys];
}

/**
 * Shadow and ball take their keys from the same heights and so stay in step. At a height of 90 the
 * shadow is at half size; a height of 180 would make it vanish.
 */
const pass = (name: string, heights: number[], turn: number) =>
  new AnimationClip(name, {
    paths: {
      'Content/Shadow': { scale: hops(heights, (height) => 1 - height / 180) },
      'Content/BallContent': { y: hops(heights, (height) => height) },
      'Content/BallContent/RotationContent': {
        angle: [
          [0, 0],
          [PASS_SECONDS, turn, 'sineOut'],
        ],
      },
    },
  });

/**
 * Six clips, numbered from 1 in the order of `PASSES`: `GameFieldBallRotationLeft1` is the lob.
 */
const passClips = TURNS.flatMap(([way, turn]) =>
  PASSES.map((heights, index) => pass(`GameFieldBallRotation${way}${index + 1}`, heights, turn)),
);

const rollClips = TURNS.map(
  ([way, turn]) =>
    new AnimationClip(`GameFieldBallMovementRotation${way}`, {
      paths: {
        RotationOffset: {
          angle: [
            [0, 0],
            [1, turn, 'quadInOut'],
          ],
        },
      },
    }),
);

export default (
  <node width={SIZE} height={SIZE}>
    <Animation clips={passClips} />
    <node name="Content">
      <Image name="Shadow" src={skinPath('Glow')} y={-20} width={76} height={36} color={Colors.backdrop} />
      <node name="BallContent">
        <node name="RotationContent">
          <Animation clips={rollClips} />
          <node name="RotationOffset">
            <Image src={AssetsNames.COMMON_SKIN_BALL_FIELD} size={SIZE} />
          </node>
        </node>
      </node>
    </node>
  </node>
);
