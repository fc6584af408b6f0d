/*
 * Builds the row of balances at the top of the screen: experience, energy, gold and the shields.
 * The first three are `Counter` pills, which share one arrangement of icon and number, while the
 * shields are a pill of glove slots. Extra parts of a counter, such as the experience bar, come in
 * as children and stand before the icon and the number in the tree.
 */
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { Layout } from '#engine/ui/Layout';
import { Widget } from '#engine/ui/Widget';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { Colors, IconButton, Image, ProgressBar, Row, Skin, Surface, Text, TextLooks } from '#kit';
import { COUNTER_ICON_SIZE, CounterIcon } from './counterIcon';

const HEIGHT = 76;
const XP_WIDTH = 264;
const GLOVE = 54;

/** How far the icon stands out of the pill's left end. */
const ICON_OVERHANG = 12;
/**
 * The part of the pill that the icon takes up: 84 - 12 = 72.
 */
const ICON_ROOM = COUNTER_ICON_SIZE - ICON_OVERHANG;

/** The icon sits on the pill's left end, and the number has the rest. */
function Counter({ goods, width, children, ...node }: NodeProps & { goods: GoodsType; width: number }) {
  // From the pill's middle to the icon's middle. For a width of 204 this is 42 - 102 - 12 = -72,
  // so the icon's left edge is at -114, 12 outside the pill's end at -102.
  const iconX = COUNTER_ICON_SIZE / 2 - width / 2 - ICON_OVERHANG;
  return (
    <Surface skin="Pill" width={width} height={HEIGHT} {...node}>
      {children}
      <CounterIcon goods={goods} x={iconX} />
      <Text name="CountLabel" look={TextLooks.overArt} fontSize={44} x={ICON_ROOM / 2} width={width - ICON_ROOM - 12} />
    </Surface>
  );
}

/**
 * A dimmed glove that stays, with the bright one over it, hidden at first. Four slots are built,
 * but the last starts inactive, so three show.
 */
const GloveSlot = ({ index }: { index: number }) => (
  <node name={`Icon_${index}`} width={GLOVE} height={GLOVE} active={index < 3}>
    <Image name="Inactive" src={AssetsNames.COMMON_SKIN_GLOVE} size={GLOVE} color={Colors.placeholder} opacity={130} />
    <Image name="Active" src={AssetsNames.COMMON_SKIN_GLOVE} size={GLOVE} active={false} />
  </node>
);

export default (
  <Row name="Score" height={HEIGHT} spacing={16}>
    <Widget top={34} centerX={0} />
    <IconButton name="BackButtonContainer" glyph="Back" size={80} active={false} />
    <Counter name="XPBalance" goods={GoodsType.EXPERIENCE} width={XP_WIDTH}>
      <ProgressBar x={14} width={XP_WIDTH - 48} height={HEIGHT - 20} slicedFill />
      <Surface name="LevelPlate" skin="ProgressGold" x={-XP_WIDTH / 2 + 50} y={-52} width={128} height={38} />
      <Text name="LevelLabel" look={TextLooks.onGold} fontSize={30} x={-XP_WIDTH / 2 + 50} y={-52} width={112} />
    </Counter>
    <Counter name="EnergyBalance" goods={GoodsType.STAMINA} width={236} />
    <Counter name="GoldBalance" goods={GoodsType.GOLD} width={204} />
    <node name="ShieldBalance" height={HEIGHT}>
      <Skin of="Pill" />
      <Layout type="row" spacingX={-12} paddingLeft={12} paddingRight={12} />
      {[0, 1, 2, 3].map((index) => (
        <GloveSlot index={index} />
      ))}
    </node>
  </Row>
);
