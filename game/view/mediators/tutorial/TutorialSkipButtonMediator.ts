/*
 * Turns a click on the tutorial's skip button into a SKIP_CLICKED notification. It takes no
 * interests of its own and leaves what skipping means to whoever handles that notification.
 */
import { MediatorNames } from '#game/constants/MediatorNames';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { TutorialSkipButtonViewLogic } from '#game/view/vl/tutorial/TutorialSkipButtonViewLogic';
import { ViewLogicMediator } from '../core/ViewLogicMediator';

export class TutorialSkipButtonMediator extends ViewLogicMediator<TutorialSkipButtonViewLogic> {
  static readonly NAME = MediatorNames.TUTORIAL_SKIP_BUTTON;

  constructor(view: TutorialSkipButtonViewLogic) {
    super(TutorialSkipButtonMediator.NAME, view);
  }

  override onRegister(): void {
    this.relay(TutorialSkipButtonViewLogic.SKIP_CLICKED, TutorialNotifications.SKIP_CLICKED);
  }
}
