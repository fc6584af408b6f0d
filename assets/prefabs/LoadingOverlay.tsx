/*
 * A layer that blocks input to what lies below while a spinner turns, its clip starting by itself
 * on load.
 */
import { Animation } from '#engine/animation/Animation';
import { BlockInput } from '#engine/input/BlockInput';
import { Image, Layer, skinPath } from '#kit';
import Loading from '../animations/Loading';

export default (
  <Layer name="LoadingOverlay">
    <BlockInput />
    <Image name="LoadingAnimation" src={skinPath('Spinner')} width={65} height={64} scale={2}>
      <Animation clips={[Loading]} playOnLoad />
    </Image>
  </Layer>
);
