/*
 * A ball in front of a larger trail, each turning at its own pace: 0.9 seconds for the trail, 2.4
 * for the ball.
 */
import { Widget } from '#engine/ui/Widget';
import { Image } from '#kit';
import { Football, Turning } from './football';

export const spinner = (
  <node name="LoadingSpinner" active={false} width={200} height={200}>
    <Widget bottom={140} />
    <Image name="Trail" src="textures/loading/SpinnerTrail" size={200}>
      <Turning seconds={0.9} />
    </Image>
    <Football size={132} />
  </node>
);
