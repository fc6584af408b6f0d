import { Canvas } from '#engine/2d/Canvas';
import { componentAt, nodeAt } from '#engine/prefab/refs';
import { Widget } from '#engine/ui/Widget';
import { AdaptiveCanvasComponent } from '#game/view/component/AdaptiveCanvasComponent';
import { BackgroundScaleComponent } from '#game/view/component/BackgroundScaleComponent';
import { NodeListComponent } from '#game/view/component/NodeListComponent';
import { SaveAreaComponent } from '#game/view/component/SaveAreaComponent';
import { SlidingUIComponent } from '#game/view/component/SlidingUIComponent';
import { CameraFlashes, Layer, SCREEN, Stadium } from '#kit';

export default (
  <node>
    <node name="Canvas" {...SCREEN}>
      <Canvas />
      <AdaptiveCanvasComponent />
      <SaveAreaComponent saveAreaAffectedWidgets={[componentAt('ScoreContainer', Widget)]} />
      <SlidingUIComponent topUI={[nodeAt('ScoreContainer')]} />
      <NodeListComponent nodes={[nodeAt('Background'), nodeAt('ScoreContainer')]} />
      <node name="Background" {...SCREEN}>
        <BackgroundScaleComponent />
        <Stadium view="HomeEnd" />
        <CameraFlashes y={240} />
      </node>
      <node name="FlyingIconContainerBottom" />
      <Layer name="ScoreContainer" />
      <Layer name="UIWindowContainer" />
      <Layer name="UIOverlayContainer" />
      <node name="FlyingIconContainerOverlay" />
    </node>
  </node>
);
