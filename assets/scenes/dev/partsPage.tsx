/*
 * Lays out the kit's parts as a sample sheet in three blocks: a match card, a panel of buttons,
 * and a panel with switches, an input field and the glyphs. The texts mix fixed words with text
 * keys, and the names on the card use Polish and Greek letters. Unlike the figures and lists
 * pages, this one is not set inactive.
 */
import { Layout } from '#engine/ui/Layout';
import { GoodsType } from '#game/constants/score/GoodsType';
import {
  AvatarFrame,
  Button,
  Caption,
  CheckBox,
  CloseButton,
  Colors,
  DangerButton,
  Divider,
  Glyph,
  type GlyphName,
  GoldButton,
  goodsPath,
  Halo,
  IconButton,
  InputField,
  Panel,
  PrimaryButton,
  ProgressBar,
  Row,
  SecondaryButton,
  Switch,
  Text,
  Title,
  Well,
} from '#kit';

/**
 * The type refuses a misspelt glyph but does not notice one left out, so a new glyph must be added
 * here by hand. The grid shows them in this order.
 */
const GLYPHS: GlyphName[] = [
  'Close',
  'Back',
  'Plus',
  'Minus',
  'Tick',
  'Lock',
  'Info',
  'Warning',
  'Gear',
  'Left',
  'Right',
  'Up',
  'Down',
  'Search',
  'Edit',
  'Copy',
  'Send',
  'Play',
  'Clock',
  'Star',
  'Person',
  'Chat',
  'Sound',
];

/**
 * The halo comes before the avatar with the same centre, so it shines from behind it. A bar's text
 * is not derived from its progress: 0.8 and "8/10" have to be kept in step by hand.
 */
const match = (
  <Panel name="Match" hot y={432} height={500}>
    <Halo x={-340} y={60} size={340} />
    <AvatarFrame x={-340} y={60} size={180} src="textures/botAvatar/Avatar_21" ringColor={Colors.gold} />
    <Text x={-340} y={-66} text="Łucja Żółć" />
    <AvatarFrame x={340} y={60} size={180} src="textures/botAvatar/Avatar_1" ringColor={Colors.blue} />
    <Text x={340} y={-66} text="Νίκος Ψαράς" />
    <Title y={70} fontSize={150} text="2 : 1" />
    <Caption y={-30} rich fontSize={40} text="ENDS IN <color=#ffffff><b>07:42</b></color>" />
    <ProgressBar x={-220} y={-140} width={500} tone="green" progress={0.45} slicedFill />
    <ProgressBar x={-220} y={-194} width={500} height={44} tone="gold" progress={0.8} text="8/10" />
    <PrimaryButton name="OpenWindow" x={290} y={-164} width={380} text="WINDOW" />
  </Panel>
);

/**
 * The widths make both rows equally long at a gap of 24: three buttons of 304 with two gaps give
 * 960, and so do 304 and 632 with one.
 */
const buttons = (
  <Panel name="Buttons" y={-100} height={480}>
    <Row y={148}>
      <SecondaryButton width={304} text="INFO" />
      <GoldButton width={304} icon={goodsPath(GoodsType.GOLD)} text="100" />
      <DangerButton width={304} text="LEAVE" />
    </Row>
    <Row y={6}>
      <Button kind="disabled" width={304} text="LOCKED" />
      <PrimaryButton width={632} textKey="scene.loading.buttonGuest" />
    </Row>
    <Divider y={-84} />
    <Row y={-160}>
      <IconButton glyph="Back" />
      <IconButton glyph="Gear" kind="quiet" />
      <IconButton glyph="Plus" kind="primary" />
      <IconButton glyph="Info" kind="gold" size={80} />
      <CloseButton />
    </Row>
  </Panel>
);

/**
 * The lowest panel is empty, and its controls are siblings placed in page coordinates. They must
 * come after it to be drawn on top, and moving the panel does not move them.
 */
export const partsPage = (
  <node name="Parts">
    {match}
    {buttons}
    <Panel y={-652} height={540} />
    <Switch x={-376} y={-466} on />
    <Switch name="ToggleOff" x={-144} y={-466} />
    <CheckBox x={40} y={-466} checked />
    <CheckBox x={140} y={-466} />
    <SecondaryButton x={350} y={-466} width={260} height={80} text="SMALL" />
    <InputField
      x={-67}
      y={-602}
      width={826}
      maxLength={20}
      placeholder={{ textKey: 'scene.loading.nickname.nicknameBoxPlaceholder' }}
    />
    <IconButton x={425} y={-602} glyph="Send" kind="primary" />
    <Well y={-790} width={960} height={200}>
      <Layout type="grid" fitChildren={false} paddingLeft={32} paddingTop={28} spacingY={16} />
      {GLYPHS.map((glyph) => (
        <Glyph of={glyph} />
      ))}
    </Well>
  </node>
);
