import { Animation } from '#engine/animation/Animation';
import { BlockInput } from '#engine/input/BlockInput';
import { Image, SCREEN, Stretch, skinPath } from '#kit';
import Loading from '../animations/Loading';

export default (
  <node name="LoadingOverlay" {...SCREEN}>
    <Stretch />
    <BlockInput />
    <Image name="LoadingAnimation" src={skinPath('Spinner')} width={65} height={64} scale={2} opacity={200}>
      <Animation clips={[Loading]} playOnLoad />
    </Image>
  </node>
);
