import { PopupsNotifications } from '#game/constants/popups/PopupsNotifications';
import { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';
import { PopupViewLogic } from '#game/view/vl/popups/PopupViewLogic';

/** Base of the popups' mediators. One is registered only when its popup comes on screen. */
export class PopupMediator<View extends PopupViewLogic = PopupViewLogic> extends ViewLogicMediator<View> {
  constructor(name: string, view: View) {
    super(name, view);
    view.addEventListener(PopupViewLogic.EVENT_CLOSE, this.close, this);
  }

  protected close(): void {
    this.sendNotification(PopupsNotifications.CLOSE_POPUP_BY_NAME, this.mediatorName);
  }
}
