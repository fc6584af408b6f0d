import type { Node } from '#engine/core/Node';
import type { Notification } from '#engine/framework/Notification';
import { UINotifications } from '#game/constants/ui/UINotifications';
import type { CreateUIWindowVO } from '#game/model/ui/CreateUIWindowVO';
import { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';
import type { SceneViewLogic } from '#game/view/vl/scene/SceneViewLogic';

/** Base of the scenes' mediators. A subclass adds its interests to these and passes on what it does not handle. */
export class SceneMediator<View extends SceneViewLogic = SceneViewLogic> extends ViewLogicMediator<View> {
  get uiWindowContainer(): Node {
    return this.viewLogic.uiWindowContainer;
  }

  override listNotificationInterests(): string[] {
    return [UINotifications.ADD_UI_WINDOW_TO_SCENE, UINotifications.SHOW_UI_WINDOW, UINotifications.HIDE_UI_WINDOW];
  }

  override handleNotification({ name, body }: Notification): void {
    switch (name) {
      case UINotifications.ADD_UI_WINDOW_TO_SCENE:
        this.viewLogic.createUIWindow(body as Node | CreateUIWindowVO);
        break;
      case UINotifications.SHOW_UI_WINDOW:
        this.viewLogic.setUIWindowState(true);
        break;
      case UINotifications.HIDE_UI_WINDOW:
        this.viewLogic.setUIWindowState(false);
        break;
    }
  }
}
