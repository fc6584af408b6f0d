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

  get scoreContainer(): Node {
    return this.canvas.require('ScoreContainer');
  }

  prepare(direction: SlideDirection): void {
    this.canvas.requireComponent(SlidingUIComponent).prepareUI(direction);
  }

  slideUI(direction: SlideDirection): void {
    this.canvas.requireComponent(SlidingUIComponent).slideUI(direction);
  }

  setUIActive(active: boolean): void {
    this.canvas.requireComponent(NodeListComponent).setNodesActive(active);
  }

  /** Every node has its final place before the other views measure it. */
  protected override initComponents(): void {
    Widget.alignTree(this.canvas);
  }
}
