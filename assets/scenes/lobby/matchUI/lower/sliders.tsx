/** The two drawers that lie on the lower panel, one at each end of the pitch. */
import { Mask } from '#engine/2d/Mask';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { nodeAt } from '#engine/prefab/refs';
import { Widget } from '#engine/ui/Widget';
import { ButtonAnimatedComponent } from '#game/view/component/ButtonAnimatedComponent';
import { Colors, Glyph, IconButton, Row, SCREEN, Sliced, Text } from '#kit';
import { BOARDS_WIDTH, TURF_WIDTH } from '../../game/measures';
import { art } from '../art';

export const DRAWER_HEIGHT = 140;
const SCALE = 0.84;
/** From the turf's edge to the edge of a phone's screen. */
const INSET = (TURF_WIDTH - BOARDS_WIDTH - SCREEN.width) / 2;
/** A drawer's outer corners stay out of view. */
const OFF_SCREEN = -50;

const Plate = ({ edge, src, ...node }: NodeProps & { edge: 'left' | 'right'; src: string }) => (
  <node name="Plate" height={DRAWER_HEIGHT} {...node}>
    <Sliced src={src} />
    <Widget left={0} right={0} {...{ [edge]: OFF_SCREEN }} />
  </node>
);

/** What the drawer lists, cut off while the drawer is narrower than that. */
const Window = (props: { list: string; left: number; right: number; spacing: number; padding?: number }) => (
  <node name="LayoutMask" anchorX={0} height={DRAWER_HEIGHT}>
    <Mask />
    <Widget left={props.left} right={props.right} />
    <Row name={props.list} anchorX={0} x={props.padding} spacing={props.spacing} />
  </node>
);

export const AvailableMinigames = () => (
  <node name="AvailableMinigames" anchorX={0} scale={SCALE}>
    <Widget left={INSET} />
    {/* The middle of the open drawer, for the tutorial's hole. */}
    <node name="TutorialTarget" x={200} />
    <node name="Slider" anchorX={0} width={194} height={DRAWER_HEIGHT}>
      <Plate edge="left" src={art('Drawer')} />
      <Plate name="Glow" edge="left" src={art('DrawerRim')} />
      <Text name="TopLine" textKey="scene.game.minigames.topLine" x={66} y={20} width={100} fontSize={38} />
      <Text name="BottomLine" textKey="scene.game.minigames.bottomLine" x={66} y={-20} width={100} fontSize={38} />
      <Window list="CardLayout" left={122} right={54} spacing={20} padding={10} />
      <node name="ArrowContainer" width={60} height={DRAWER_HEIGHT}>
        <Widget right={2} />
        <Glyph name="Arrow" of="Left" size={52} color={Colors.muted}>
          <ButtonAnimatedComponent target={nodeAt('../..')} glow={false} />
        </Glyph>
      </node>
    </node>
  </node>
);

export const SlotBonusContainer = () => (
  <node name="SlotBonusContainer" anchorX={1} scale={SCALE}>
    <Widget right={INSET} />
    <node name="Slider" anchorX={1} width={140} height={DRAWER_HEIGHT}>
      <Plate edge="right" src={art('Drawer')} />
      <Plate name="Rim" edge="right" src={art('DrawerRim')} opacity={50} />
      <Window list="Layout" left={26} right={130} spacing={16} />
      <IconButton name="InfoButton" glyph="Info" x={-68} size={100} />
    </node>
  </node>
);
