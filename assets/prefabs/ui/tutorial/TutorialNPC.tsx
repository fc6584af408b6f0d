import { Animation } from '#engine/animation/Animation';
import { AnimationClip } from '#engine/animation/AnimationClip';
import { Choice } from '#kit';

const sway = new AnimationClip('NPCSway', {
  wrapMode: 'loop',
  self: {
    angle: [
      [0, 2],
      [1.4, -2, 'sineInOut'],
      [2.8, 2, 'sineInOut'],
    ],
  },
});

/** The root is the room that he takes in the bubble; his picture reaches beyond it. */
export default (
  <node width={325} height={300} anchorY={0}>
    <Choice name="NPC" of={['textures/tutorial/NPC_1_1']} y={15} scale={0.6}>
      <Animation clips={[sway]} playOnLoad />
    </Choice>
  </node>
);
