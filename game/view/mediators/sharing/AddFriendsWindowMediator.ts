/*
 * Reports the clicks of the add friends window. Both sharing and closing leave as notifications,
 * so the handler of the close notification decides what follows.
 */
import { MediatorNames } from '#game/constants/MediatorNames';
import { AddFriendsWindowNotifications } from '#game/constants/sharing/AddFriendsWindowNotifications';
import { AbstractWindowAnimatedUIMediator } from '#game/view/mediators/ui/AbstractWindowAnimatedUIMediator';
import { AddFriendsWindowViewLogic } from '#game/view/vl/sharing/AddFriendsWindowViewLogic';

export class AddFriendsWindowMediator extends AbstractWindowAnimatedUIMediator<AddFriendsWindowViewLogic> {
  static readonly NAME = MediatorNames.ADD_FRIENDS;

  constructor(view: AddFriendsWindowViewLogic, scenarioName: string) {
    super(AddFriendsWindowMediator.NAME, view, scenarioName);
  }

  override onRegister(): void {
    super.onRegister();
    this.relay(AddFriendsWindowViewLogic.SHARE_CLICKED, AddFriendsWindowNotifications.SHARE_CLICKED);
    // Unlike the info windows, closing does not call continueScenario here, although a scenario
    // name is passed to the base.
    this.relay(AddFriendsWindowViewLogic.CLOSE_CLICKED, AddFriendsWindowNotifications.CLOSE_CLICKED);
  }
}
