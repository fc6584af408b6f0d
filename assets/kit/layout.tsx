import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { Layout } from '#engine/ui/Layout';
import { Widget } from '#engine/ui/Widget';
import { SCREEN } from './theme';

/** Makes the node around it as large as its parent. */
export const Stretch = () => <Widget top={0} bottom={0} left={0} right={0} />;

/** A node as large as the screen. */
export const Layer = ({ children, ...node }: NodeProps) => (
  <node {...SCREEN} {...node}>
    <Stretch />
    {children}
  </node>
);

export interface LineUpProps extends NodeProps {
  spacing?: number;
}

/** Its shown children side by side; as wide as they are together. */
export const Row = ({ spacing = 24, children, ...node }: LineUpProps) => (
  <node name="Layout" {...node}>
    <Layout type="row" spacingX={spacing} />
    {children}
  </node>
);

/** Its shown children from top to bottom; as high as they are together. */
export const Column = ({ spacing = 24, children, ...node }: LineUpProps) => (
  <node name="Layout" {...node}>
    <Layout type="column" spacingY={spacing} />
    {children}
  </node>
);
