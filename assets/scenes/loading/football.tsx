/*
 * Draws a football from two pictures of one size. Only the panels carry the turning clip; the
 * shading is their sibling, so it keeps its angle. Children passed in come last and lie on top.
 */
import { Animation } from '#engine/animation/Animation';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { Image } from '#kit';
import { turningClip } from '../../animations/turning';

/**
 * One turn takes the given seconds, so a smaller number spins faster.
 */
export const Turning = ({ seconds }: { seconds: number }) => (
  <Animation clips={[turningClip('Turn', seconds)]} playOnLoad />
);

/** A ball that spins under a light that stands still. */
export const Football = ({ size, children, ...node }: NodeProps & { size: number }) => (
  <node name="Ball" {...node}>
    <Image name="Panels" src="textures/loading/Ball" size={size}>
      <Turning seconds={2.4} />
    </Image>
    <Image name="Shading" src="textures/loading/BallShading" size={size} />
    {children}
  </node>
);
