import { Canvas } from '#engine/2d/Canvas';
import { componentAt, nodeAt } from '#engine/prefab/refs';
import { Widget } from '#engine/ui/Widget';
import { AdaptiveCanvasComponent } from '#game/view/component/AdaptiveCanvasComponent';
import { BackgroundScaleComponent } from '#game/view/component/BackgroundScaleComponent';
import { NodeListComponent } from '#game/view/component/NodeListComponent';
import { SaveAreaComponent } from '#game/view/component/SaveAreaComponent';
import { SlidingUIComponent } from '#game/view/component/SlidingUIComponent';
import { CameraFlashes, Layer, SCREEN, Stadium } from '#kit';
import { PlayerContent } from './lobby/PlayerContent';
import { QuickMatchRewardScreen } from './lobby/QuickMatchRewardScreen';
import { RewardScreen } from './lobby/RewardScreen';
import { LobbyScreen, NAVIGATION_BAR_HEIGHT } from './lobby/screens';

const INTERFACE = ['MainContent', 'OverlayContent', 'LowerUI', 'ScoreContainer'];

export default (
  <node>
    <node name="Canvas" {...SCREEN}>
      <Canvas />
      <AdaptiveCanvasComponent />
      <SaveAreaComponent saveAreaAffectedWidgets={INTERFACE.map((name) => componentAt(name, Widget))} />
      <SlidingUIComponent topUI={[nodeAt('ScoreContainer')]} bottomUI={[nodeAt('LowerUI')]} />
      <NodeListComponent nodes={['Background', ...INTERFACE].map((name) => nodeAt(name))} />
      <node name="Background" {...SCREEN}>
        <BackgroundScaleComponent />
        <Stadium view="HomeEnd" />
        <CameraFlashes y={240} />
      </node>
      <Layer name="MainContent">
        <LobbyScreen name="MatchContent">
          {/* The pages of the match screen, of which one shows at a time. */}
          <RewardScreen />
          <QuickMatchRewardScreen />
        </LobbyScreen>
        {/* The game screen. */}
      </Layer>
      <node name="FlyingIconContainerBottom" />
      <Layer name="OverlayContent">
        {/* The screens that the navigation bar opens. */}
        <PlayerContent />
      </Layer>
      <node name="LowerUI" width={SCREEN.width} height={NAVIGATION_BAR_HEIGHT}>
        <Widget bottom={0} centerX={0} />
      </node>
      <Layer name="ScoreContainer" />
      <Layer name="UIWindowContainer" />
      <Layer name="UIOverlayContainer" />
      <node name="FlyingIconContainerOverlay" />
    </node>
  </node>
);
