import { Animation } from '#engine/animation/Animation';
import { BlockInput } from '#engine/input/BlockInput';
import type { Children, NodeProps } from '#engine/prefab/jsx-runtime';
import WindowAppear from '../animations/WindowAppear';
import WindowDisappear from '../animations/WindowDisappear';
import { CloseButton } from './buttons';
import { Layer } from './layout';
import { Skin } from './pictures';
import { Fill } from './surfaces';
import { Title, type Wording } from './text';
import { Colors } from './theme';

/** Dims the whole screen and swallows its touches. */
export const Backdrop = ({ children, ...node }: NodeProps) => (
  <Fill name="Backdrop" color={Colors.backdrop} opacity={185} {...node}>
    <BlockInput />
    {children}
  </Fill>
);

interface WindowFrameProps extends NodeProps {
  /** Adds "Content/Title". */
  title?: Wording;
  /** Adds "Content/CloseButton". */
  closable?: boolean;
  /** Leaves out the panel. */
  bare?: boolean;
  /** Components and further children of the root, over "Content". */
  onRoot?: Children;
}

/** An animated window. `width`, `height` and the children are those of "Content", which rests in the screen's middle. */
export function WindowFrame(props: WindowFrameProps) {
  const { title, closable, bare, onRoot, width = 960, height = 1000, children, ...node } = props;
  return (
    <Layer {...node}>
      <Animation clips={[WindowAppear, WindowDisappear]} />
      <Backdrop />
      <node name="Content" width={width} height={height}>
        {!bare && [<Skin of="Panel" />, <BlockInput />]}
        {title && <Title {...title} y={height / 2 - 92} width={width - 220} height={120} />}
        {children}
        {closable && <CloseButton x={width / 2 - 39} y={height / 2 - 39} />}
      </node>
      {onRoot}
    </Layer>
  );
}
