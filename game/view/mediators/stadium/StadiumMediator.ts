/*
 * Gives the stadium's view a name in the facade and lets a notification disable its right gates.
 */
import { type Interest, on } from '#engine/framework/Mediator';
import { MediatorNames } from '#game/constants/MediatorNames';
import { StadiumNotifications } from '#game/constants/stadium/StadiumNotifications';
import type { StadiumViewLogic } from '#game/view/vl/stadium/StadiumViewLogic';
import { ViewLogicMediator } from '../core/ViewLogicMediator';

export class StadiumMediator extends ViewLogicMediator<StadiumViewLogic> {
  static readonly NAME = MediatorNames.STADIUM;

  constructor(view: StadiumViewLogic) {
    super(StadiumMediator.NAME, view);
  }

  protected override interests(): Interest[] {
    // The notification's payload is not used, and nothing in this mediator turns the gates back
    // on.
    return [on(StadiumNotifications.DISABLE_RIGHT_GATES, () => this.viewLogic.disableRightGates())];
  }
}
