/*
 * Throws out 18 gold and white sparks at once, which slow down and shrink; the effect then removes
 * itself.
 */
import { ParticleSystem } from '#engine/particles/ParticleSystem';
import { picture } from '#engine/prefab/refs';
import { Colors } from '#kit';

export default (
  <node>
    <ParticleSystem
      spriteFrame={picture('textures/ui/particles/Spark')}
      colors={[Colors.gold, Colors.white]}
      additive
      autoRemove
      burst={18}
      speed={[200, 520]}
      drag={4}
      life={[0.4, 0.8]}
      size={[28, 56]}
      endScale={0.3}
    />
  </node>
);
