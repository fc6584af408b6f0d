import { Animation } from '#engine/animation/Animation';
import { AnimationClip } from '#engine/animation/AnimationClip';
import type { KeyData } from '#engine/animation/Track';
import { Image } from '#kit';

const press = (rest: number, pressed: number): KeyData<number>[] => [
  [0, rest],
  [0.383, pressed, 'quadIn'],
  [1.15, rest, 'quadOut'],
];

const click = new AnimationClip('TutorialHandClick', {
  paths: {
    'AngleContainer/HandContainer': {
      x: press(0, -20.04),
      y: press(0, 37.757),
      angle: press(0, 5),
      scale: press(1, 0.8),
    },
  },
});

/** The root's position is the point that the hand taps. */
export default (
  <node>
    <Animation clips={[click]} />
    <node name="AngleContainer" angle={30}>
      <node name="HandContainer">
        <Image name="Sprite" src="textures/tutorial/TutorialHand" x={38.349} y={-178.852} />
      </node>
    </node>
  </node>
);
