/** What the windows of the three shooting games share. */
import { BlockInput } from '#engine/input/BlockInput';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { Widget } from '#engine/ui/Widget';
import { Image, Layer } from '#kit';
import type pictures from '../../../textures/minigame/shooting/pictures';

export const shootingPath = (name: keyof typeof pictures) => `textures/minigame/shooting/${name}`;

/** Fills the screen, and keeps its touches to itself. */
export const TouchLayer = ({ children, ...node }: NodeProps) => (
  <Layer {...node}>
    <BlockInput />
    {children}
  </Layer>
);

/** Darkens the stadium toward an edge of the screen, so that what stands there can be read. */
export const Shade = ({ edge, height }: { edge: 'top' | 'bottom'; height: number }) => (
  <Image name="Shade" src={shootingPath('Shade')} width={0} height={height} scaleY={edge === 'top' ? -1 : 1}>
    <Widget left={-200} right={-200} {...{ [edge]: -8 }} />
  </Image>
);
