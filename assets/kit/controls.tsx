import { Mask } from '#engine/2d/Mask';
import { Animation } from '#engine/animation/Animation';
import type { Children, ComponentProps, NodeProps } from '#engine/prefab/jsx-runtime';
import { nodeAt } from '#engine/prefab/refs';
import { Layout } from '#engine/ui/Layout';
import { Toggle } from '#engine/ui/Toggle';
import { Widget } from '#engine/ui/Widget';
import { ModifiedScrollComponent } from '#game/view/component/ModifiedScrollComponent';
import ToggleOff from '../animations/ToggleOff';
import ToggleOn from '../animations/ToggleOn';
import { KNOB_TRAVEL } from '../animations/toggle';
import { Pressable } from './buttons';
import { Stretch } from './layout';
import { Glyph, Image, skinPath, Variants } from './pictures';
import { Surface } from './surfaces';
import { Text, type Wording } from './text';
import { Colors, TextLooks } from './theme';

const TAB_LOOKS = [skinPath('TabActive'), skinPath('TabInactive')];

/** The look is on the child "ActiveTabButton", the words on "Label". */
export function Tab(props: NodeProps & Wording & { selected?: boolean }) {
  const { selected, text, textKey, width = 300, height = 104, children, ...node } = props;
  return (
    <Pressable name="Tab" width={width} height={height} {...node}>
      <Surface name="ActiveTabButton" skin="TabInactive" width={width} height={height}>
        <Variants of={TAB_LOOKS} shown={selected ? 0 : 1} />
      </Surface>
      <Text
        look={TextLooks.button}
        text={text}
        textKey={textKey}
        fontSize={46}
        width={width - 40}
        height={height - 20}
      />
      {children}
    </Pressable>
  );
}

/** An on/off switch, moved by its clips "ToggleOn" and "ToggleOff". */
export const Switch = ({ on, children, ...node }: NodeProps & { on?: boolean }) => (
  <Image name="Toggle" src={skinPath('SwitchOff')} width={208} height={96} {...node}>
    <Animation clips={[ToggleOn, ToggleOff]} />
    <Text
      name="LabelOff"
      textKey="popup.settings.toggle.off"
      x={44}
      width={80}
      color={Colors.muted}
      opacity={on ? 0 : 255}
    />
    <Image name="LabelOn" src={skinPath('SwitchOn')} opacity={on ? 255 : 0}>
      <Text look={TextLooks.button} textKey="popup.settings.toggle.on" x={-44} width={80} fontSize={44} />
    </Image>
    <Image name="ToggleCircle" src={skinPath('SwitchKnob')} x={on ? KNOB_TRAVEL : -KNOB_TRAVEL} />
    {children}
  </Image>
);

/** Carries a `Toggle`, and takes taps well beyond its picture. */
export const CheckBox = ({ checked = false, children, ...node }: NodeProps & { checked?: boolean }) => (
  <node name="CheckBox" width={120} height={120} {...node}>
    <Toggle isChecked={checked} checkMark={nodeAt('Checkmark')} />
    <Image name="Background" src={skinPath('CheckBox')} />
    <Glyph name="Checkmark" of="Tick" color={Colors.green} />
    {children}
  </node>
);

interface ScrollListProps extends NodeProps {
  spacing?: number;
  /** Before the first item and after the last. */
  padding?: number;
  /** Before the first item alone. */
  paddingTop?: number;
  /** Hangs the content from the bottom edge, as a chat does. */
  fromBottom?: boolean;
  /** Stacks the children from the bottom up, as a feed does. */
  newestOnTop?: boolean;
  /** Settings of its scroll view. */
  scroll?: ComponentProps<ModifiedScrollComponent>;
  /** Margins that hold the list to its parent. */
  widget?: ComponentProps<Widget>;
  /** Nodes that lie over the list and do not scroll with it. */
  floating?: Children;
}

/** "ScrollView/Mask/Content": a column of the children, scrolled within the node's box. */
export function ScrollList(props: ScrollListProps) {
  const { spacing = 18, padding = 18, fromBottom, newestOnTop, scroll, widget, floating, children, ...rest } = props;
  const { width = 940, height = 800, paddingTop = padding, ...node } = rest;
  const anchorY = fromBottom ? 0 : 1;
  return (
    <node name="ScrollView" width={width} height={height} {...node}>
      <ModifiedScrollComponent content={nodeAt('Mask/Content')} {...scroll} />
      {widget && <Widget {...widget} />}
      <node name="Mask" anchorY={anchorY} y={(anchorY - 0.5) * height} width={width} height={height}>
        <Stretch />
        <Mask />
        <node name="Content" anchorY={anchorY} width={width}>
          <Layout spacingY={spacing} paddingTop={paddingTop} paddingBottom={padding} bottomToTop={newestOnTop} />
          {children}
        </node>
      </node>
      {floating}
    </node>
  );
}

interface LineListProps extends NodeProps {
  spacing?: number;
  /** Margins that hold the list to its parent. */
  widget?: ComponentProps<Widget>;
}

/** "ScrollView/Layout": a column for lines made at run time. The node is its own mask, and hangs from its top edge. */
export const LineList = ({ spacing = 12, widget, width = 1080, height = 800, ...node }: LineListProps) => (
  <node name="ScrollView" anchorY={1} width={width} height={height} {...node}>
    <ModifiedScrollComponent content={nodeAt('Layout')} />
    {widget && <Widget {...widget} />}
    <Mask />
    <node name="Layout" anchorY={1} width={width}>
      <Layout spacingY={spacing} paddingTop={spacing} paddingBottom={spacing} />
    </node>
  </node>
);
