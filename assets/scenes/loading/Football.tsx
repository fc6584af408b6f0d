import { Animation } from '#engine/animation/Animation';
import { AnimationClip } from '#engine/animation/AnimationClip';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { Image } from '#kit';

/** Turns the node around it, clockwise, once in that many seconds. */
export const Turning = ({ seconds }: { seconds: number }) => (
  <Animation
    clips={[
      new AnimationClip('Turn', {
        wrapMode: 'loop',
        self: {
          angle: [
            [0, 0],
            [seconds, -360],
          ],
        },
      }),
    ]}
    playOnLoad
  />
);

/** A ball that spins under a light that stands still. */
export const Football = ({ size, children, ...node }: NodeProps & { size: number }) => (
  <node name="Ball" {...node}>
    <Image name="Panels" src="textures/front/Ball" size={size}>
      <Turning seconds={2.4} />
    </Image>
    <Image name="Shading" src="textures/front/BallShading" size={size} />
    {children}
  </node>
);
