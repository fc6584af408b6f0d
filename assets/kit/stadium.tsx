import { ParticleSystem } from '#engine/particles/ParticleSystem';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { picture } from '#engine/prefab/refs';
import type views from '../textures/stadiumViews/pictures';
import { Image } from './pictures';
import { SCREEN } from './theme';

const VIEW = { width: 4800, height: SCREEN.height };

/** Its mirror images carry it on to the edges of the widest screen. */
export function Stadium({ view }: { view: keyof typeof views }) {
  const image = { src: `textures/stadiumViews/${view}`, ...VIEW };
  return (
    <Image name="Background" {...image}>
      <Image name="Left" {...image} x={1 - VIEW.width} scaleX={-1} />
      <Image name="Right" {...image} x={VIEW.width - 1} scaleX={-1} />
    </Image>
  );
}

/** A band of cameras going off; it goes over the stands. */
export const CameraFlashes = (node: NodeProps) => (
  <node name="CameraFlashes" {...node}>
    <ParticleSystem
      spriteFrame={picture('textures/particles/Spark')}
      additive
      followsNode
      rate={14}
      life={[0.2, 0.45]}
      size={[30, 76]}
      endScale={0.2}
      positionVariance={{ x: 1700, y: 190 }}
    />
  </node>
);
