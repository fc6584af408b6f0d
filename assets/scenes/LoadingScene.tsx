/*
 * Composes the loading scene on one canvas: backgrounds first, then the logo, spinner and the
 * screens for progress, login, welcome, team and nickname, and last the containers for windows and
 * overlays. Siblings are drawn in order, so a place in the list is also a layer.
 */
import { Canvas } from '#engine/2d/Canvas';
import { Later } from '#engine/prefab/Later';
import { componentAt } from '#engine/prefab/refs';
import { Widget } from '#engine/ui/Widget';
import { AdaptiveCanvasComponent } from '#game/view/component/AdaptiveCanvasComponent';
import { SaveAreaComponent } from '#game/view/component/SaveAreaComponent';
import { Layer, SCREEN } from '#kit';
import { firstBackground, laterBackgrounds } from './loading/backgrounds';
import { loginScreen } from './loading/loginScreen';
import { logo } from './loading/logo';
import { nicknameScreen } from './loading/nicknameScreen';
import { progressScreen } from './loading/progressScreen';
import { spinner } from './loading/spinner';
import { teamSelectionScreen } from './loading/teamSelectionScreen';
import { welcomeScreen } from './loading/welcomeScreen';

/**
 * Paths at which a Widget is looked up for SaveAreaComponent, so a renamed node must be renamed
 * here too.
 */
const CLEAR_OF_THE_NOTCH = [
  'Logo',
  'LoadingProgressGroup',
  'LoginGroup',
  'TeamSelectionGroup',
  'StoreContainer',
  'ScoreContainer',
];

/**
 * The backgrounds are not in the list above and so may run under the notch.
 */
export default (
  <node>
    <node name="Canvas" {...SCREEN}>
      <Canvas />
      <AdaptiveCanvasComponent />
      <SaveAreaComponent saveAreaAffectedWidgets={CLEAR_OF_THE_NOTCH.map((path) => componentAt(path, Widget))} />
      {firstBackground}
      <Later when="shown">{laterBackgrounds}</Later>
      {logo}
      {spinner}
      {progressScreen}
      {loginScreen}
      <Later>
        {welcomeScreen}
        {teamSelectionScreen}
        {nicknameScreen}
      </Later>
      <Layer name="StoreContainer" />
      <Layer name="UIWindowContainer" />
      {/* Over the windows: here the bar shows only with the team wizard, for its gold. */}
      <Layer name="ScoreContainer" />
      <Layer name="UIOverlayContainer" />
    </node>
  </node>
);
