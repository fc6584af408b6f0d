/*
 * Reports what the player does with a personal offer. The purchase and the close click both leave
 * as notifications, so neither buying nor continuing the scenario is decided here.
 */
import { MediatorNames } from '#game/constants/MediatorNames';
import { StoreNotifications } from '#game/constants/store/StoreNotifications';
import { AbstractWindowAnimatedUIMediator } from '#game/view/mediators/ui/AbstractWindowAnimatedUIMediator';
import { PersonalOfferViewLogic } from '#game/view/vl/store/PersonalOfferViewLogic';
import { PersonalOfferWindowViewLogic } from '#game/view/vl/store/PersonalOfferWindowViewLogic';

export class PersonalOfferWindowMediator extends AbstractWindowAnimatedUIMediator<PersonalOfferWindowViewLogic> {
  static readonly NAME = MediatorNames.PERSONAL_OFFER_WINDOW;

  constructor(view: PersonalOfferWindowViewLogic, scenarioName: string) {
    super(PersonalOfferWindowMediator.NAME, view, scenarioName);
  }

  override onRegister(): void {
    super.onRegister();
    // The purchase click is raised by the offer inside the window, so that offer is the source;
    // the close click belongs to the window itself.
    this.relay(
      PersonalOfferViewLogic.PURCHASE_CLICKED,
      StoreNotifications.PERSONAL_OFFER_PURCHASE_CLICKED,
      this.view.offer,
    );
    this.relay(PersonalOfferWindowViewLogic.CLOSE_CLICKED, StoreNotifications.PERSONAL_OFFER_CLOSE_CLICKED);
  }
}
