/*
 * Shows a hand that taps a point and a ripple that spreads from it. Two animations share the work:
 * the root holds the tap, to be played from outside, and "AngleContainer" fades itself in on load.
 * They scale different nodes, so they can run together.
 */
import { Animation } from '#engine/animation/Animation';
import { AnimationClip } from '#engine/animation/AnimationClip';
import type { KeyData } from '#engine/animation/Track';
import { Image } from '#kit';

/** The second at which the finger is down. */
const TOUCH = 0.383;

/**
 * The times are the same for all tracks, so the hand moves, turns and shrinks as one. It ends at
 * rest, which lets the tap repeat without a jump.
 */
const press = (rest: number, pressed: number): KeyData<number>[] => [
  [0, rest],
  [TOUCH, pressed, 'quadIn'],
  [1.15, rest, 'quadOut'],
];

/**
 * The ripple is not inside "HandContainer", so it stays put while the hand lifts. It is gone at
 * 1.05, just before the hand is back at 1.15.
 */
const click = new AnimationClip('TutorialHandClick', {
  paths: {
    'AngleContainer/HandContainer': {
      x: press(0, -20.04),
      y: press(0, 37.757),
      angle: press(0, 5),
      scale: press(1, 0.8),
    },
    'AngleContainer/Ripple': {
      scale: [
        [TOUCH, 0.2],
        [1.05, 1, 'cubicOut'],
      ],
      opacity: [
        [TOUCH - 0.05, 0],
        [TOUCH, 255],
        [1.05, 0, 'quadIn'],
      ],
    },
  },
});

const enter = new AnimationClip('TutorialHandEnter', {
  self: {
    opacity: [
      [0, 0],
      [0.2, 255],
    ],
    scale: [
      [0, 1.3],
      [0.3, 1, 'cubicOut'],
    ],
  },
});

/** The root's position is the point that the hand taps. */
export default (
  <node>
    <Animation clips={[click]} />
    <node name="AngleContainer" angle={30} opacity={0}>
      <Animation clips={[enter]} playOnLoad />
      <Image name="Ripple" src="textures/tutorial/Ripple" x={-20} y={26} opacity={0} />
      <node name="HandContainer">
        <Image name="Sprite" src="textures/tutorial/TutorialHand" x={38.349} y={-178.852} />
      </node>
    </node>
  </node>
);
