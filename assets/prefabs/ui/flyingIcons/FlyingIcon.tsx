/*
 * Builds one prefab for each kind of icon that flies across the screen, all with the same tree and
 * clips and differing only in the picture. `PICTURES` gives the picture for each type, and the
 * export turns that table into a set of prefabs named after the types' values. A change to the
 * tree therefore reaches every icon.
 */
import { Animation } from '#engine/animation/Animation';
import { ParticleSystem } from '#engine/particles/ParticleSystem';
import { picture } from '#engine/prefab/refs';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { GoldenBootRewardType } from '#game/constants/goldenBoot/GoldenBootRewardType';
import { GoodsType } from '#game/constants/score/GoodsType';
import { Colors, goodsPath, Image, Text, TextLooks } from '#kit';
import { flyingIconClips, RESTING_STAR_RATE } from '../../../animations/flyingIcon';

const SIZE = 112;
/** No type has this number. */
const SPARE = 5;

/**
 * The record type demands an entry for each type, so a new type without a picture does not
 * compile. Shield and skin share the glove.
 */
const PICTURES: Record<FlyingIconType | typeof SPARE, string> = {
  [FlyingIconType.XP]: goodsPath(GoodsType.EXPERIENCE),
  [FlyingIconType.STAMINA]: goodsPath(GoodsType.STAMINA),
  [FlyingIconType.DISTANCE]: goodsPath(GoodsType.DISTANCE),
  [FlyingIconType.SHIELD]: AssetsNames.COMMON_SKIN_GLOVE,
  [SPARE]: goodsPath(GoodsType.TACKLE_TOKEN),
  [FlyingIconType.GOLD]: goodsPath(GoodsType.GOLD),
  [FlyingIconType.GOAL_POINTS]: AssetsNames.COMMON_SKIN_GOAL_POINTS,
  [FlyingIconType.GOLDEN_BOOT]: goodsPath(GoodsType.GOLDEN_BOOT),
  [FlyingIconType.SKIN]: AssetsNames.COMMON_SKIN_GLOVE,
  [FlyingIconType.LEVEL_UP]: AssetsNames.getGoldenBootRewardIcon(true, GoldenBootRewardType.LEVEL_UP),
  [FlyingIconType.SKILL_POINT]: goodsPath(GoodsType.SKILL_POINT),
  [FlyingIconType.PENALTY_POINT]: goodsPath(GoodsType.PENALTY_POINT),
};

/**
 * The moving group lies around the scaling one, so a change of scale leaves the position alone.
 * The glow is the same picture once more, added to the light below and invisible until its opacity
 * is raised.
 */
const FlyingIcon = ({ src }: { src: string }) => (
  <node width={SIZE} height={SIZE}>
    <Animation clips={flyingIconClips} />
    <node name="TranslationGRP">
      <node name="ScaleContent">
        <node name="Stars_particlesystem">
          <ParticleSystem
            spriteFrame={picture('textures/ui/particles/Star')}
            colors={[Colors.gold, Colors.white]}
            additive
            rate={RESTING_STAR_RATE}
            life={[0.3, 0.7]}
            positionVariance={{ x: 40, y: 40 }}
            speed={[10, 70]}
            size={[18, 38]}
            endScale={0.2}
            spin={[-200, 200]}
          />
        </node>
        <Image src={src} size={SIZE} />
        <Image name="IconGlow" src={src} size={SIZE} additive opacity={0} />
        <Text look={TextLooks.overArt} y={-40} active={false} />
      </node>
    </node>
  </node>
);

/**
 * The key is the type's value, not its name: the spare entry becomes `FlyingIcon_5`. Changing a
 * value renames its prefab.
 */
export default Object.fromEntries(
  Object.entries(PICTURES).map(([type, src]) => [`FlyingIcon_${type}`, <FlyingIcon src={src} />]),
);
