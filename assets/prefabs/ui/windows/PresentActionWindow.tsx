/*
 * Asks the player to choose who gets a present, on a full-screen layer that blocks input to what
 * lies beneath and fades in on load. Three cards are built from sample data, each with a player, a
 * team, a reward and a send button. Each card also holds an inactive glow and an inactive reward
 * label for the state after the choice.
 */
import { Mask } from '#engine/2d/Mask';
import { Animation } from '#engine/animation/Animation';
import { BlockInput } from '#engine/input/BlockInput';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import {
  AvatarLayers,
  BodyText,
  Colors,
  Divider,
  Halo,
  Headline,
  Image,
  iconPath,
  Layer,
  LightBurst,
  Name,
  NightBackground,
  Panel,
  PrimaryButton,
  Stretch,
  sample,
  TeamLogo,
  Text,
  TextLooks,
} from '#kit';
import UIFadeIn from '../../../animations/UIFadeIn';

/**
 * The cards stand 324 + 22 = 346 apart, at x -346, 0 and 346, so the three take 1016 in width.
 */
const CARD = { width: 324, height: 800 };
/**
 * Leaves 24 free on each side of a card.
 */
const INNER_WIDTH = CARD.width - 48;
/**
 * Shared by the button and the reward label, which take turns on this spot; only one of them
 * should be active at a time.
 */
const BUTTON_Y = -312;

/**
 * The order sets the place from left to right, and the index plus one goes into the choice of the
 * reward picture, so these run from 1 to 3.
 */
const SAMPLES = [
  { name: 'MILA', goods: GoodsType.EXPERIENCE },
  { name: 'BEN', goods: GoodsType.STAMINA },
  { name: 'KAI', goods: GoodsType.DISTANCE },
];

/** Once it is chosen, the amount takes the place of the button. */
const Option = ({ index, name, goods }: { index: number; name: string; goods: GoodsType }) => (
  <node name={`Option_${index}`} x={(index - 1) * (CARD.width + 22)} {...CARD}>
    <Halo name="Glow" width={CARD.width * 2.6} height={CARD.height * 1.7} opacity={255} active={false} />
    <Panel name="Background" {...CARD} />
    <AvatarLayers y={262} size={200} />
    <Name text={sample(name)} fontSize={52} y={116} width={INNER_WIDTH} />
    <TeamLogo x={-102} y={48} size={64} />
    <Name
      name="TeamNameLabel"
      look={TextLooks.caption}
      text={sample('NORTH STAR')}
      align="left"
      x={-62}
      y={48}
      width={200}
      height={72}
    />
    <Divider name="Separator" y={-8} width={INNER_WIDTH} />
    <Image name="RewardIcon" src={AssetsNames.getPresentLargeGoodsIcon(goods, index + 1)} y={-130} size={216} />
    <Text
      name="RewardLabel"
      look={TextLooks.headline}
      text={sample('50XP')}
      fontSize={88}
      y={BUTTON_Y}
      width={INNER_WIDTH}
      active={false}
    />
    <PrimaryButton name="ButtonSend" textKey="popup.present.button" y={BUTTON_Y} width={INNER_WIDTH} height={110} />
  </node>
);

/**
 * The light is 2000 in size, so it sits under the mask, which cuts it off at the edges of the
 * stretched node.
 */
export default (
  <Layer>
    <BlockInput />
    <Animation clips={[UIFadeIn]} playOnLoad />
    <node name="BackMask">
      <Stretch />
      <Mask />
      <NightBackground name="PresentWindowBackground">
        <LightBurst y={-190} size={2000} color={Colors.muted} opacity={36} />
      </NightBackground>
    </node>
    <node name="Gift" y={650}>
      <Halo size={560} />
      <Image src={iconPath('Gift')} size={250} />
    </node>
    <Headline name="TitleLabel" textKey="popup.present.title" fontSize={120} y={440} width={980} />
    <BodyText name="SubtitleLabel" textKey="popup.present.subtitle" fontSize={52} y={326} width={960} height={70} />
    <node name="Options" y={-190}>
      {SAMPLES.map((option, index) => (
        <Option index={index} {...option} />
      ))}
    </node>
  </Layer>
);
