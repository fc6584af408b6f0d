import { Opaque } from '#engine/2d/Opaque';
import { Animation } from '#engine/animation/Animation';
import { BlockInput } from '#engine/input/BlockInput';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { Widget } from '#engine/ui/Widget';
import { SafeWidget } from '#game/view/component/SafeWidget';
import Spin from '../animations/Spin';
import { Stretch } from './layout';
import { Image, type ImageProps, Skin, type SkinName, skinPath } from './pictures';
import { Text, type Wording } from './text';
import { BEYOND_ANY_SCREEN, Colors, SCREEN } from './theme';

/** A node with any of the kit's surfaces. */
export const Surface = ({ skin, children, ...node }: NodeProps & { skin: SkinName }) => (
  <node name={skin} {...node}>
    <Skin of={skin} />
    {children}
  </node>
);

/** `hot` rims it with gold: for the one thing on a screen that wants a tap. */
export const Panel = ({ hot, ...node }: NodeProps & { hot?: boolean }) => (
  <Surface name="Panel" skin={hot ? 'PanelHot' : 'Panel'} width={1020} height={400} {...node} />
);

/** A hollow in a panel, for lists and slots. */
export const Well = (node: NodeProps) => <Surface skin="Well" width={940} height={300} {...node} />;

/** `hot` marks the player's own line. */
export const ListRow = ({ hot, ...node }: NodeProps & { hot?: boolean }) => (
  <Surface name="Row" skin={hot ? 'RowHot' : 'Row'} width={900} height={128} {...node} />
);

/** A counter: "Icon" over its left end, if it has one, and "Label". */
export function Pill(props: NodeProps & Wording & { icon?: string }) {
  const { icon, text, textKey, width = 240, height = 76, children, ...node } = props;
  const iconRoom = icon ? height - 24 : 0;
  return (
    <Surface skin="Pill" width={width} height={height} {...node}>
      {!!icon && <Image src={icon} x={(height - width) / 2 - 10} size={height} />}
      <Text text={text} textKey={textKey} x={iconRoom / 2} width={width - iconRoom - 44} />
      {children}
    </Surface>
  );
}

export const Divider = (node: NodeProps) => (
  <Image name="Divider" src={skinPath('Divider')} width={860} height={4} opacity={50} {...node} />
);

/** A plain area of `color`, by default larger than any screen. */
export const Fill = (node: NodeProps) => (
  <Image name="Fill" src={skinPath('White')} size={BEYOND_ANY_SCREEN} {...node} />
);

const DEEPEST_NOTCH = 200;

/** The floodlit sky behind a screen. It goes first, and reaches up behind a notch. */
export const NightBackground = ({ children, ...node }: NodeProps) => (
  <node name="Background" {...node}>
    <Opaque />
    <Stretch />
    <Fill color={Colors.night} />
    <Image name="Sky" src={skinPath('Night')} size={0}>
      <Widget top={-DEEPEST_NOTCH} bottom={0} left={0} right={0} />
    </Image>
    {children}
  </node>
);

/** The root of a window that takes the whole screen: as large as what the notch and the home bar leave of it. */
export const SafeLayer = ({ children, ...node }: NodeProps) => (
  <node {...SCREEN} {...node}>
    <SafeWidget top={0} bottom={0} left={0} right={0} />
    <BlockInput />
    <node name="Backdrop">
      <Widget top={-DEEPEST_NOTCH} bottom={-DEEPEST_NOTCH} left={0} right={0} />
      <NightBackground />
    </node>
    {children}
  </node>
);

/** Slowly turning rays behind a reward. On a screen where the player stays they stand `still`, which spares the battery. */
export const LightBurst = ({ still, children, ...image }: ImageProps & { still?: boolean }) => (
  <Image name="Burst" src={skinPath('Burst')} size={900} color={Colors.gold} opacity={70} {...image}>
    {!still && <Animation clips={[Spin]} playOnLoad />}
    {children}
  </Image>
);

export const Halo = (image: ImageProps) => (
  <Image name="Halo" src={skinPath('Glow')} size={400} color={Colors.gold} opacity={140} {...image} />
);
