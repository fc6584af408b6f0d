/*
 * Lets the game add a UI window to a scene and show or hide it by notification, without holding
 * the scene's view.
 */
import type { Node } from '#engine/core/Node';
import { type Interest, on } from '#engine/framework/Mediator';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';
import type { SceneViewLogic } from '#game/view/vl/scene/SceneViewLogic';

/** Base of the scenes' mediators. */
export class SceneMediator<View extends SceneViewLogic = SceneViewLogic> extends ViewLogicMediator<View> {
  get uiWindowContainer(): Node {
    return this.viewLogic.uiWindowContainer;
  }

  /**
   * A scene that overrides this has to include super.interests() in its list, or it stops
   * answering these window notifications.
   */
  protected override interests(): Interest[] {
    return [
      on(UINotifications.ADD_UI_WINDOW_TO_SCENE, (window) => this.viewLogic.createUIWindow(window)),
      on(UINotifications.SHOW_UI_WINDOW, () => this.viewLogic.setUIWindowState(true)),
      on(UINotifications.HIDE_UI_WINDOW, () => this.viewLogic.setUIWindowState(false)),
    ];
  }
}
