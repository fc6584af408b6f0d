/*
 * Composes the lobby on one canvas: the stadium at dusk, the match and game content, the content
 * that lies over it, the navigation bar, the score bar, and then windows and overlays. Order among
 * siblings is drawing order. The node names also serve as references: the components at the top
 * take them for the notch, for sliding bars in and out, and for the list of nodes that give way to
 * a minigame.
 */
import { Canvas } from '#engine/2d/Canvas';
import { componentAt, nodeAt } from '#engine/prefab/refs';
import { Widget } from '#engine/ui/Widget';
import { AdaptiveCanvasComponent } from '#game/view/component/AdaptiveCanvasComponent';
import { BackgroundScaleComponent } from '#game/view/component/BackgroundScaleComponent';
import { NodeListComponent } from '#game/view/component/NodeListComponent';
import { SaveAreaComponent } from '#game/view/component/SaveAreaComponent';
import { SlidingUIComponent } from '#game/view/component/SlidingUIComponent';
import { CameraFlashes, Colors, Fill, Layer, SCREEN, Stadium } from '#kit';
import { ChatContent } from './lobby/ChatContent';
import { GameContent } from './lobby/GameContent';

import { GlobalLeaderboardScreen } from './lobby/match/GlobalLeaderboardScreen';
import { GoldenBootScreen } from './lobby/match/GoldenBootScreen';
import { GroupPlayoffScreen } from './lobby/match/GroupPlayoffScreen';
import { LeaderboardScreen } from './lobby/match/LeaderboardScreen';
import { MatchSelection } from './lobby/match/MatchSelection';
import { TeamSelectionScreen } from './lobby/match/TeamSelectionScreen';
import { TournamentScreen } from './lobby/match/TournamentScreen';
import { QuickMatchRewardScreen } from './lobby/matchReward/QuickMatchRewardScreen';
import { RewardScreen } from './lobby/matchReward/RewardScreen';
import { NavigationBar } from './lobby/NavigationBar';
import { NewsContent } from './lobby/NewsContent';
import { PlayerContent } from './lobby/PlayerContent';
import { PenaltyRewardScreen } from './lobby/penalty/PenaltyRewardScreen';
import { PenaltyRoomUI } from './lobby/penalty/PenaltyRoomUI';
import { ShopContent } from './lobby/ShopContent';
import { LobbyScreen } from './lobby/screens';
import { TeamContent } from './lobby/TeamContent';

/** What makes way for a minigame. The score bar stays, for its rewards to land on. */
const SCREENS = ['MainContent', 'OverlayContent', 'LowerUI'];
/**
 * Adds the score bar to what must keep clear of the notch. It is kept out of SCREENS because that
 * list also feeds NodeListComponent, where it would vanish along with the rest.
 */
const INTERFACE = [...SCREENS, 'ScoreContainer'];

/**
 * Background joins the screens in NodeListComponent but not in the notch list, so it can fill the
 * whole display. The two containers for flying icons differ in depth: the bottom one lies over
 * MainContent but under OverlayContent, the navigation bar and the score bar, while the other
 * comes last and lies over everything, windows included. ScoreContainer stands before
 * UIWindowContainer, so windows cover the score bar here, unlike in the loading scene.
 */
export default (
  <node>
    <node name="Canvas" {...SCREEN}>
      <Canvas />
      <AdaptiveCanvasComponent />
      <SaveAreaComponent saveAreaAffectedWidgets={INTERFACE.map((name) => componentAt(name, Widget))} />
      <SlidingUIComponent topUI={[nodeAt('ScoreContainer')]} bottomUI={[nodeAt('LowerUI')]} />
      <NodeListComponent nodes={['Background', ...SCREENS].map((name) => nodeAt(name))} />
      <node name="Background" {...SCREEN}>
        <BackgroundScaleComponent />
        <Stadium view="HomeEnd" />
        <Fill name="Dusk" color={Colors.night} opacity={140} />
        <CameraFlashes y={240} />
      </node>
      <Layer name="MainContent">
        <LobbyScreen name="MatchContent">
          <MatchSelection />
          <RewardScreen />
          <LeaderboardScreen />
          <GlobalLeaderboardScreen />
          <GoldenBootScreen />
          <TournamentScreen />
          <QuickMatchRewardScreen />
          <TeamSelectionScreen />
          <PenaltyRoomUI />
          <PenaltyRewardScreen />
          <GroupPlayoffScreen />
        </LobbyScreen>
        <GameContent />
      </Layer>
      <node name="FlyingIconContainerBottom" />
      <Layer name="OverlayContent">
        <PlayerContent />
        <TeamContent />
        <NewsContent />
        <ChatContent />
        <ShopContent />
      </Layer>
      <NavigationBar />
      <Layer name="ScoreContainer" />
      <Layer name="UIWindowContainer" />
      <Layer name="UIOverlayContainer" />
      <node name="FlyingIconContainerOverlay" />
    </node>
  </node>
);
