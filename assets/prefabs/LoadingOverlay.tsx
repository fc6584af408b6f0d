import { Animation } from '#engine/animation/Animation';
import { AnimationClip } from '#engine/animation/AnimationClip';
import { BlockInput } from '#engine/input/BlockInput';
import { Image, SCREEN, Stretch, skinPath } from '#kit';

const spin = new AnimationClip('Loading', {
  wrapMode: 'loop',
  self: {
    angle: [
      [0, 0],
      [0.9, -360],
    ],
  },
});

export default (
  <node name="LoadingOverlay" {...SCREEN}>
    <Stretch />
    <BlockInput />
    <Image name="LoadingAnimation" src={skinPath('Spinner')} width={65} height={64} scale={2} opacity={200}>
      <Animation clips={[spin]} playOnLoad />
    </Image>
  </node>
);
