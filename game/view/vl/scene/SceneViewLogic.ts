import { Node } from '#engine/core/Node';
import { UIWindowType } from '#game/constants/ui/UIWindowType';
import { CreateUIWindowVO } from '#game/model/ui/CreateUIWindowVO';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';

/** Base of the scenes' views: the scene's root node with its two layers for windows. */
export class SceneViewLogic extends ViewLogic {
  get uiWindowContainer(): Node {
    return this.viewData.require('Canvas/UIWindowContainer');
  }

  get uiOverlayContainer(): Node {
    return this.viewData.require('Canvas/UIOverlayContainer');
  }

  createUIWindow(window: Node | CreateUIWindowVO): void {
    const { node, type } = window instanceof Node ? new CreateUIWindowVO(window) : window;
    (type === UIWindowType.OVERLAY ? this.uiOverlayContainer : this.uiWindowContainer).addChild(node);
  }

  /** The overlay layer is not touched. */
  setUIWindowState(active: boolean): void {
    for (const window of this.uiWindowContainer.children) window.active = active;
  }
}
