/*
 * Fires confetti from two mirrored cannons, each a single burst of 70 pieces that gravity pulls
 * back down.
 */
import { ParticleSystem } from '#engine/particles/ParticleSystem';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { picture } from '#engine/prefab/refs';

const CONFETTI = ['#ffd257', '#7dff8f', '#8fd4ff', '#ff9a8a', '#ffffff'];

/**
 * `side` mirrors both place and aim. The right cannon stands at x 520 and gets directions 95 to
 * 130, up and to the left; the left one stands at -520 and gets 85 to 50, up and to the right.
 */
const Cannon = ({ side }: { side: -1 | 1 }) => (
  <node name="Cannon" x={side * 520} y={-200}>
    <ParticleSystem
      spriteFrame={picture('textures/ui/particles/Confetti')}
      colors={CONFETTI}
      burst={70}
      direction={[90 + side * 5, 90 + side * 40]}
      speed={[1400, 3600]}
      gravity={{ x: 0, y: -800 }}
      drag={2.4}
      life={[4, 5.8]}
      size={[22, 38]}
      spin={[-240, 240]}
      flutter={1.5}
    />
  </node>
);

/** One shot from either side of the screen. */
export const Confetti = (node: NodeProps) => (
  <node {...node}>
    <Cannon side={-1} />
    <Cannon side={1} />
  </node>
);

export default <Confetti />;
