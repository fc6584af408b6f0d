import { Sprite } from '#engine/2d/Sprite';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { picture } from '#engine/prefab/refs';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { Pressable, Text, TextLooks } from '#kit';

const SIZE = { width: 150, height: 118 };

export const PenaltyMultiplier = ({ children, ...node }: NodeProps) => (
  <node name="Multiplier" {...SIZE} {...node}>
    {/* The game swaps its picture, which the glow of a press would not follow. */}
    <Pressable {...SIZE} press={{ glow: false }}>
      <Sprite spriteFrame={picture(AssetsNames.getPenaltyButtonMultiplier(1))} />
      <Text look={TextLooks.button} text="-" y={5} fontSize={58} width={120} />
    </Pressable>
    {children}
  </node>
);
