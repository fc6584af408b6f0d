/*
 * Builds a hidden card for the turn's winnings and the one clip that runs its showing from start
 * to end. The clip moves, pulses and fades the card's root, while the row inside holds one icon
 * and number per kind of reward. The texts get no content here; the clip's `rewardDisplay` event
 * marks the moment in the showing that belongs to them.
 */
import { Animation } from '#engine/animation/Animation';
import { AnimationClip } from '#engine/animation/AnimationClip';
import { Layout } from '#engine/ui/Layout';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { AnimationEventComponent } from '#game/view/component/AnimationEventComponent';
import { goodsPath, Image, Row, Surface, Text, TextLooks } from '#kit';
import { frame } from '../../../../animations/frame';

/**
 * The climb eases out by a fourth power: at half its time progress is 0.9375, so y is already
 * about 900 on its way to 920, before it sinks to 890. The event shares frame 46 with the peak of
 * the pulse, so move both together.
 */
const LowerUIRewardShow = new AnimationClip('LowerUIRewardShow', {
  self: {
    y: [
      [0, 605.391],
      [frame(14), 920, (progress) => 1 - (1 - progress) ** 4],
      [frame(17), 890],
    ],
    scale: [
      [frame(37), 1],
      [frame(46), 1.2, 'quadOut'],
      [frame(50), 1],
    ],
    opacity: [
      [frame(84), 255],
      [frame(98), 0],
    ],
  },
  events: [[frame(46), 'rewardDisplay']],
});

/**
 * The caller's name is what tells the four groups apart, since their inner nodes are alike.
 */
const Group = ({ name, icon }: { name: string; icon: string }) => (
  <Row name={name} height={92} spacing={6}>
    <Image src={icon} size={92} />
    <Text look={TextLooks.button} align="left" fontSize={60} />
  </Row>
);

/** Rises from behind the lower panel, as wide as what the turn has won. */
export const RewardCard = () => (
  <node name="RewardCard" active={false}>
    <Animation clips={[LowerUIRewardShow]} />
    <AnimationEventComponent />
    <Surface name="Layout" skin="RowHot" height={128}>
      <Layout type="row" spacingX={26} paddingLeft={28} paddingRight={38} />
      <Group name="PosessionGroup" icon={goodsPath(GoodsType.DISTANCE)} />
      <Group name="StarGroup" icon={goodsPath(GoodsType.EXPERIENCE)} />
      <Group name="StaminaGroup" icon={goodsPath(GoodsType.STAMINA)} />
      <Group name="ShieldGroup" icon={AssetsNames.COMMON_SKIN_GLOVE} />
    </Surface>
  </node>
);
