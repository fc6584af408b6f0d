import { Animation } from '#engine/animation/Animation';
import { AnimationClip, type ClipData } from '#engine/animation/AnimationClip';
import type { KeyData } from '#engine/animation/Track';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { AnimationEventComponent } from '#game/view/component/AnimationEventComponent';
import { Image } from '#kit';
import { frame } from '../../../../animations/frame';
import { Shadow } from './shadow';
import { VIEW } from './view';

/** As many as a golden skin has. */
const SPIN_FRAMES = 11;
const spinPicture = (index: number) => `textures/minigame/pass/Ball_${index}`;

/** The ball is laid out in pixels; this is one of them in the scene. */
const PIXEL = 0.005;
const SIZE = 128;
const HIDDEN_BELOW = 2.807;

type Hop = readonly [start: number, end: number, height: number];

/** The ball's height and its shadow, which grows and fades as the ball rises. */
function hopping(...hops: readonly Hop[]) {
  const track = (valueAt: (height: number) => number) =>
    hops.flatMap(([start, end, height]): KeyData<number>[] => [
      [start, valueAt(0)],
      [(start + end) / 2, valueAt(height), 'quadOut'],
      [end, valueAt(0), 'quadIn'],
    ]);
  return {
    ball: { y: track((height) => height) },
    shadow: { scale: track((height) => 1 + height / 140), opacity: track((height) => 220 - 1.6 * height) },
  };
}

interface Motion extends ClipData {
  /** So many pictures, ever more slowly, in so many seconds. */
  readonly spin: readonly [count: number, seconds: number];
  readonly hops: readonly Hop[];
}

/** The plain clip shows the spin itself; the premium one names each picture for the golden skin's loader. */
function clipsOf(name: string, { spin: [count, seconds], hops, paths, events = [], ...data }: Motion) {
  const turns = Array.from({ length: count }, (_, step) => ({
    at: seconds * (step / count) ** 1.3,
    index: step % SPIN_FRAMES,
  }));
  const { ball, shadow } = hopping(...hops);
  const spriteFrame = turns.map(({ at, index }) => [at, spinPicture(index)] as const);
  const golden = turns.map(({ at, index }) => [at, `frame_${index}`] as const);
  const moves = { ...paths, 'Animation/Shadow': shadow, 'Animation/Ball': ball };
  return [
    new AnimationClip(name, { ...data, events, paths: { ...moves, 'Animation/Ball': { ...ball, spriteFrame } } }),
    new AnimationClip(`Premium${name}`, { ...data, events: [...events, ...golden], paths: moves }),
  ];
}

const strike = clipsOf('BallStrike', {
  duration: 0.65,
  spin: [20, 0.65],
  hops: [
    [0, 0.22, 70],
    [0.22, 0.34, 20],
    [0.34, 0.4, 5],
  ],
});

const restore = clipsOf('BallRestore', {
  spin: [13, frame(20)],
  hops: [[frame(22), frame(36), 12]],
  events: [[frame(22), 'finish']],
  self: { opacity: [[0, 255]] },
  paths: {
    Animation: {
      position: [
        [0, [0, -HIDDEN_BELOW, 0]],
        [frame(20), [0, 0, 0], 'quadOut'],
      ],
      // A tall screen sees that far down.
      opacity: [
        [0, 0],
        [frame(4), 255],
      ],
    },
  },
});

export const PassBall = (node: NodeProps) => (
  <node name="Ball" {...node}>
    <Animation clips={[...strike, ...restore]} />
    <AnimationEventComponent />
    <node name="Animation" scaleX={PIXEL} scaleY={PIXEL} scaleZ={PIXEL}>
      <Shadow z={20} width={190} height={150} opacity={220} />
      <Image name="Ball" src={spinPicture(0)} size={SIZE} anchorY={0} {...VIEW} />
    </node>
  </node>
);
