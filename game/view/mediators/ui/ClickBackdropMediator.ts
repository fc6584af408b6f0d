/*
 * Turns a click on the backdrop into a notification chosen by data. SET_CLICK_BACKDROP_DATA gives
 * the view its data, and the click event brings back a value holding the notification's name and
 * body.
 */
import { type Interest, on } from '#engine/framework/Mediator';
import { MediatorNames } from '#game/constants/MediatorNames';
import { UINotifications } from '#game/constants/ui/UINotifications';
import type { ClickBackdropVO } from '#game/model/ui/ClickBackdropVO';
import type { Event } from '#game/utils/Event';
import { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';
import { ClickBackdropViewLogic } from '#game/view/vl/ui/ClickBackdropViewLogic';

export class ClickBackdropMediator extends ViewLogicMediator<ClickBackdropViewLogic> {
  static readonly NAME = MediatorNames.CLICK_BACKDROP;

  constructor(view: ClickBackdropViewLogic) {
    super(ClickBackdropMediator.NAME, view);
  }

  override onRegister(): void {
    this.viewLogic.addEventListener(ClickBackdropViewLogic.CLICKED, this.onClicked, this);
  }

  protected override interests(): Interest[] {
    return [on(UINotifications.SET_CLICK_BACKDROP_DATA, (data) => this.viewLogic.setData(data))];
  }

  private onClicked({ data }: Event<ClickBackdropVO>): void {
    // Without a notification name the click has no effect here; the body is passed along as it is.
    if (data.notification) this.sendNotification(data.notification, data.body);
  }
}
