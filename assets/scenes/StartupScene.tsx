import { Canvas } from '#engine/2d/Canvas';
import { BlockInput } from '#engine/input/BlockInput';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { Widget } from '#engine/ui/Widget';
import { Main } from '#game/view/component/Main';
import { BEYOND_ANY_SCREEN, Fill, SCREEN } from '#kit';

const Bar = (node: NodeProps) => (
  <Fill color="#050a18" width={BEYOND_ANY_SCREEN} height={BEYOND_ANY_SCREEN} {...node}>
    <BlockInput />
  </Fill>
);

export default (
  <node>
    {/* Sets the scale for the message that is shown here should the loading scene not arrive. */}
    <node name="Canvas">
      <Canvas />
    </node>
    <node name="Main">
      <Main />
    </node>
    {/* Hides what lies beside the design area on a desktop that keeps the phone's shape. */}
    <node name="ScreenCover" active={false}>
      <Widget centerX={0} centerY={0} />
      <Bar name="Left" anchorX={1} x={-SCREEN.width / 2} />
      <Bar name="Right" anchorX={0} x={SCREEN.width / 2} />
      <Bar name="Below" anchorY={1} y={-SCREEN.height / 2} />
      <Bar name="Above" anchorY={0} y={SCREEN.height / 2} />
    </node>
  </node>
);
