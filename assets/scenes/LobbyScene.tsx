import { Canvas } from '#engine/2d/Canvas';
import { componentAt, nodeAt } from '#engine/prefab/refs';
import { Widget } from '#engine/ui/Widget';
import { AdaptiveCanvasComponent } from '#game/view/component/AdaptiveCanvasComponent';
import { NodeListComponent } from '#game/view/component/NodeListComponent';
import { SaveAreaComponent } from '#game/view/component/SaveAreaComponent';
import { SlidingUIComponent } from '#game/view/component/SlidingUIComponent';
import { NightBackground, SCREEN } from '#kit';
import { Layer } from './loading/Layer';

export default (
  <node>
    <node name="Canvas" {...SCREEN}>
      <Canvas />
      <AdaptiveCanvasComponent />
      <SaveAreaComponent saveAreaAffectedWidgets={[componentAt('ScoreContainer', Widget)]} />
      <SlidingUIComponent topUI={[nodeAt('ScoreContainer')]} />
      <NodeListComponent nodes={[nodeAt('Background'), nodeAt('ScoreContainer')]} />
      <NightBackground />
      <Layer name="ScoreContainer" />
      <Layer name="UIWindowContainer" />
      <Layer name="UIOverlayContainer" />
    </node>
  </node>
);
