/*
 * Builds one team's score block: the number of goals, a ball-shaped gauge and a counter hidden
 * behind it. Every sideways offset is multiplied by `side`, so one layout serves both halves of
 * the screen as mirror images. Three clips drive it: one for points gained, one for a full goal,
 * and a short one with only the ball's hop. They find their nodes by name, and their events mark
 * when points and goals should change.
 */
import { Mask } from '#engine/2d/Mask';
import { Animation } from '#engine/animation/Animation';
import { AnimationClip, type NodeTracks } from '#engine/animation/AnimationClip';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { AnimationEventComponent } from '#game/view/component/AnimationEventComponent';
import { Colors, Halo, Image, Surface, Text, TextLooks } from '#kit';
import { frame } from '../../../../animations/frame';
import { art } from '../art';

/** -1 on the left of the screen, 1 on the right. */
export type Side = -1 | 1;

/**
 * The gauge's mask stands on the ball's lower edge, 52 below the middle, and the full picture sits
 * 52 above that edge, exactly over the empty one. A mask 26 high would thus show the lowest
 * quarter lit.
 */
const BALL = 104;
/**
 * Positive values lead away from the screen's middle. On the right the block stands at 162, so the
 * gauge is at 190 and the score at 162 + 28 - 106 - 10 = 74; the left mirrors this at -190 and
 * -74.
 */
const GAUGE_X = 28;
/** From the gauge to the goals, toward the middle of the screen. */
const BALL_FLIGHT = 106;
/**
 * The flying ball uses the same picture and size as the gauge, so it seems to leave from it when
 * the hop begins at scale 1 and offset 0.
 */
const BALL_PICTURE = { src: AssetsNames.COMMON_SKIN_BALL_MINIGAME, size: BALL };

/** The counter drops out from behind the gauge, and is back there at `end`. */
const counterUntil = (end: number): NodeTracks => ({
  active: [
    [0, true],
    [end, false],
  ],
  y: [
    [0, -20],
    [frame(13), -86.667, 'quadOut'],
    [end - frame(13), -86.667],
    [end, -20, 'quadIn'],
  ],
  opacity: [
    [0, 0],
    [frame(13), 255],
    [end - frame(13), 255],
    [end, 0],
  ],
});

/** A ball hops from the gauge onto the goals, which jump as it lands. */
function kick(side: Side, start: number, landing: number): Record<string, NodeTracks> {
  // Gives x, angle and scale the same two times, so they start and land together. `as const` keeps
  // each key a pair instead of a loose array of numbers.
  const over = (from: number, to: number) =>
    [
      [start, from],
      [landing, to],
    ] as const;
  // On the right the ball goes from x 0 to -106, which from the container at 28 is -78, the middle
  // of `ScoreGlow`. It peaks 52 up halfway and has faded out one frame before landing. The score's
  // bounce and glow run on for 0.75 after the landing, so the clip outlasts the hop. The
  // container's path keeps this ball apart from the gauge, which is also named `Ball`.
  return {
    'BallIconContainer/Ball': {
      active: [
        [0, false],
        [start, true],
        [landing, false],
      ],
      x: over(0, -side * BALL_FLIGHT),
      y: [
        [start, 0],
        [(start + landing) / 2, 52, 'quadOut'],
        [landing, 0, 'quadIn'],
      ],
      angle: over(0, side * 90),
      scale: over(1, 0.5),
      opacity: [
        [landing - frame(8), 255],
        [landing - frame(1), 0],
      ],
    },
    ScoreLabel: {
      scale: [
        [landing, 1],
        [landing + 0.3, 1.45, 'backOut'],
        [landing + 0.75, 1, 'quadInOut'],
      ],
    },
    ScoreGlow: {
      opacity: [
        [landing, 0],
        [landing + 0.2, 255],
        [landing + 0.75, 0],
      ],
    },
  };
}

/**
 * Nothing in it moves sideways, so both teams share one clip, unlike the goal clips, which are
 * made per side.
 */
const UpperUIBallIncrement = new AnimationClip('UpperUIBallIncrement', {
  paths: {
    Counter: counterUntil(frame(88)),
    Ball: {
      scale: [
        [0, 1],
        [0.1, 1.16, 'quadOut'],
        [0.35, 1, 'backOut'],
      ],
    },
  },
});

/**
 * The counter pulses, the gauge swells until frame 88, and the ball leaves at 90 to land at 112.
 * The two events repeat those last numbers, so change them along with the arguments of `kick`.
 * `counterUntil` has no scale track, so the one added here replaces nothing.
 */
const goalClip = (side: Side) =>
  new AnimationClip('UpperUIBallGoal', {
    paths: {
      Counter: {
        ...counterUntil(frame(161)),
        scale: [
          [frame(52), 1],
          [frame(61), 1.2, 'quadOut'],
          [frame(77), 1, 'quadInOut'],
        ],
      },
      Ball: {
        scale: [
          [0, 1],
          [frame(88), 1.25, 'quadIn'],
          [frame(104), 1, 'backOut'],
        ],
      },
      ...kick(side, frame(90), frame(112)),
    },
    events: [
      [frame(90), 'pointsDecrement'],
      [frame(112), 'goalsIncrement'],
    ],
  });

/**
 * The hop lasts the same 22 frames as in the long clip, but leaves out the counter and the points
 * event. It starts at frame 1 because the ball's `active` track already has a key at 0 that hides
 * it.
 */
const shortGoalClip = (side: Side) =>
  new AnimationClip('UpperUIBallGoalShort', {
    paths: kick(side, frame(1), frame(23)),
    events: [[frame(23), 'goalsIncrement']],
  });

/** A dark ball that lights up from below as the goal points come in. */
const Gauge = (node: NodeProps) => (
  <node name="Ball" width={BALL} height={BALL} {...node}>
    <Image name="Ring" src={art('GaugeRing')} size={BALL + 20} />
    <Image name="Empty" {...BALL_PICTURE} color="#2c4482" />
    <node name="Mask" anchorY={0} y={-BALL / 2} width={BALL} height={BALL}>
      <Mask />
      <Image name="Full" {...BALL_PICTURE} y={BALL / 2} />
    </node>
    <node name="GlowContainer" y={-BALL / 2}>
      <Halo name="Glow" width={BALL * 1.5} height={30} additive />
    </node>
  </node>
);

/** One team's goals, beside the gauge that fills toward its next. */
export const TeamScore = ({ side, ...node }: NodeProps & { side: Side }) => (
  <node x={side * 162} width={280} height={150} {...node}>
    <Animation clips={[goalClip(side), UpperUIBallIncrement, shortGoalClip(side)]} />
    <AnimationEventComponent />
    <Surface name="Counter" skin="ProgressGold" x={side * (GAUGE_X + 14)} width={150} height={46} active={false}>
      <Text look={TextLooks.onGold} fontSize={36} width={128} />
    </Surface>
    <Gauge x={side * GAUGE_X} />
    <Halo name="ScoreGlow" x={side * (GAUGE_X - BALL_FLIGHT)} size={280} color={Colors.gold} opacity={0} additive />
    <Text name="ScoreLabel" look={TextLooks.title} x={side * (GAUGE_X - BALL_FLIGHT - 10)} fontSize={136} width={104} />
    <node name="BallIconContainer" x={side * GAUGE_X}>
      <Image name="Ball" {...BALL_PICTURE} active={false} />
    </node>
  </node>
);
