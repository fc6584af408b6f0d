/*
 * Gives other code the nodes of the lobby's tree by path, and hands screen slides and visibility
 * on to components that sit on the canvas. Each getter looks its node up anew on every call. The
 * paths build on one another, from `canvas` through `gameUI` to `gameLowerUI`, so a node renamed
 * high in the tree breaks the getters below it too.
 */
import type { Node } from '#engine/core/Node';
import { Widget } from '#engine/ui/Widget';
import { NodeListComponent } from '#game/view/component/NodeListComponent';
import { type SlideDirection, SlidingUIComponent } from '#game/view/component/SlidingUIComponent';
import { SceneViewLogic } from '#game/view/vl/scene/SceneViewLogic';

/** The lobby's frame. It tells the other views where they live. */
export class LobbySceneViewLogic extends SceneViewLogic {
  get canvas(): Node {
    return this.viewData.require('Canvas');
  }

  get lowerUINode(): Node {
    return this.canvas.require('LowerUI');
  }

  get matchContent(): Node {
    return this.canvas.require('MainContent/MatchContent');
  }

  get gameUI(): Node {
    return this.canvas.require('MainContent/GameContent');
  }

  get gameLowerUI(): Node {
    return this.gameUI.require('LowerUI');
  }

  get upperUI(): Node {
    return this.gameUI.require('UpperUI');
  }

  get distanceProgressBar(): Node {
    return this.gameUI.require('DistanceProgressBar');
  }

  get availableMinigamesUI(): Node {
    return this.gameLowerUI.require('UpperLine/AvailableMinigames');
  }

  get slotBonusUI(): Node {
    return this.gameLowerUI.require('UpperLine/SlotBonusContainer');
  }

  get playerContent(): Node {
    return this.canvas.require('OverlayContent/PlayerContent');
  }

  get shopContent(): Node {
    return this.canvas.require('OverlayContent/ShopContent');
  }

  get teamContent(): Node {
    return this.canvas.require('OverlayContent/TeamContent');
  }

  get newsContent(): Node {
    return this.canvas.require('OverlayContent/NewsContent');
  }

  get chatContent(): Node {
    return this.canvas.require('OverlayContent/ChatContent');
  }

  /**
   * This is the canvas itself, so a node added here becomes a sibling of `LowerUI` and
   * `ScoreContainer` and belongs to no single screen.
   */
  get flyingIconContainer(): Node {
    return this.canvas;
  }

  get scoreContainer(): Node {
    return this.canvas.require('ScoreContainer');
  }

  prepare(direction: SlideDirection): void {
    this.canvas.requireComponent(SlidingUIComponent).prepareUI(direction);
  }

  slideUI(direction: SlideDirection): void {
    this.canvas.requireComponent(SlidingUIComponent).slideUI(direction);
  }

  /** The icons over the screens only turn invisible, since their landing still counts. */
  setUIActive(active: boolean): void {
    this.canvas.requireComponent(NodeListComponent).setNodesActive(active);
    // Opacity runs from 0 to 255, and a node at 0 stays active, unlike one that is switched off
    // through `active`.
    this.canvas.require('FlyingIconContainerBottom').opacity = active ? 255 : 0;
  }

  /** Every node has its final place before the other views measure it. */
  protected override initComponents(): void {
    // Starting at the canvas covers every node that the getters above return, since all their
    // paths begin there.
    Widget.alignTree(this.canvas);
  }
}
