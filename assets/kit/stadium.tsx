import { Sprite } from '#engine/2d/Sprite';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { picture } from '#engine/prefab/refs';
import { CameraFlashesComponent } from '#game/view/component/CameraFlashesComponent';
import type views from '../textures/stadium/views/pictures';
import { Image } from './pictures';
import { SCREEN } from './theme';

const VIEW = { width: 4800, height: SCREEN.height };
const SPARKS = 9;

/** The mirror images of its wings carry it on to the edges of the widest screen. */
export function Stadium({ view }: { view: keyof typeof views }) {
  const part = (name: string) => ({ name, src: `textures/stadium/views/${view}${name}`, ...VIEW });
  return (
    <node name="Background" {...VIEW}>
      <Image {...part('Left')} x={1 - VIEW.width} scaleX={-1} />
      <Image {...part('Right')} x={VIEW.width - 1} scaleX={-1} />
      <Image {...part('Left')} />
      <Image {...part('Right')} />
      <Image {...part('Middle')} />
    </node>
  );
}

/** A band of cameras going off; it goes over the stands. */
export const CameraFlashes = (node: NodeProps) => (
  <node name="CameraFlashes" width={3400} height={380} {...node}>
    <CameraFlashesComponent />
    {Array.from({ length: SPARKS }, () => (
      <node name="Spark" width={84} height={84}>
        <Sprite spriteFrame={picture('textures/ui/particles/Spark')} additive />
      </node>
    ))}
  </node>
);
