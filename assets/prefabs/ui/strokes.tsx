import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { Colors, Image, skinPath } from '#kit';

/** What bursts out of a counter's icon when goods land on it. */
export const Strokes = (node: NodeProps) => (
  <node name="StrokesFX" opacity={0} {...node}>
    {[0, 120, 240].map((angle) => (
      <node name="Stroke" angle={angle}>
        <Image src={skinPath('Disc')} y={58} width={9} height={28} color={Colors.gold} />
      </node>
    ))}
  </node>
);
