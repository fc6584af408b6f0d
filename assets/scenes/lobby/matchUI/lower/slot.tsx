/*
 * Lays out the slot: three cards in a well, with arrows beside them and effects behind and in
 * front. Each card carries its own two flip clips, while the well carries the merge and its reset,
 * which reach the cards and effects by node name. Renaming a node here therefore silences its
 * tracks in the clips. The sparks have no track in either clip and don't play on load, so they
 * need a separate start.
 */
import { Animation } from '#engine/animation/Animation';
import { ParticleSystem } from '#engine/particles/ParticleSystem';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { picture } from '#engine/prefab/refs';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { AnimationEventComponent } from '#game/view/component/AnimationEventComponent';
import { Colors, Halo, Image, LightBurst, skinPath, Well } from '#kit';
import { art } from '../art';
import { CARD_STEP, SlotCardAntisipationFlip, SlotCardFlip, SlotMerge3, SlotMergeReset } from './slotClips';

/**
 * With a step of 216 this width leaves 32 between cards. At rest the height fits the well's 272,
 * but the hesitating flip stretches it by 1.28 to about 306, past the well's edges.
 */
const CARD = { width: 184, height: 239 };

/**
 * Indexes 0, 1 and 2 land at x -216, 0 and 216. The back shows first and the icon is off; both
 * flip clips fire `cardFlip` when scaleX is 0, when a swap of the two can't be seen.
 */
const Card = ({ index }: { index: number }) => (
  <node name={`Card_${index}`} x={(index - 1) * CARD_STEP} {...CARD}>
    <Animation clips={[SlotCardFlip, SlotCardAntisipationFlip]} />
    <AnimationEventComponent />
    <Image name="AntisipationFX" src={skinPath('Burst')} size={520} color={Colors.gold} active={false} />
    <Image name="Frame Glow" src={art('CardAura')} {...CARD} color={Colors.gold} opacity={0} additive />
    <Image name="CardBack" src={AssetsNames.SLOT_CARD_BACK} {...CARD} />
    <Image name="Icon" {...CARD} active={false} />
  </node>
);

/** Three arrows on either side, which point at the cards. */
const Chevrons = ({ color, ...node }: NodeProps) => (
  <node {...node}>
    {[-1, 1].map((side) =>
      [0, 1, 2].map((step) => (
        <Image
          src={art('Chevron')}
          x={side * (376 + step * 48)}
          scaleX={-side}
          color={color}
          opacity={255 - step * 80}
        />
      )),
    )}
  </node>
);

/**
 * Sibling order is drawing order: the shine lies behind the cards, the flash and sparks over them.
 * `Lights` repeats the dark arrows in gold at opacity 0, and the merge clip fades it in on top of
 * them.
 */
export const Slot = (node: NodeProps) => (
  <Well name="Slot" width={1070} height={272} {...node}>
    <Animation clips={[SlotMerge3, SlotMergeReset]} />
    <AnimationEventComponent />
    <Chevrons name="Chevrons" color="#1d3c86" />
    <Chevrons name="Lights" color={Colors.gold} opacity={0} />
    <node name="Shine" opacity={0}>
      <Halo size={620} />
      <LightBurst size={760} opacity={200} />
    </node>
    {/* The middle card lies on top, for the others to slide under it. */}
    {[0, 2, 1].map((index) => (
      <Card index={index} />
    ))}
    <Halo name="Flash" size={560} color={Colors.white} opacity={0} additive />
    <node name="Sparks">
      <ParticleSystem
        spriteFrame={picture('textures/ui/particles/Spark')}
        playOnLoad={false}
        colors={[Colors.gold, Colors.white]}
        burst={26}
        speed={[700, 1700]}
        drag={4}
        life={[0.4, 0.8]}
        size={[40, 76]}
        endScale={0.3}
        additive
      />
    </node>
  </Well>
);
