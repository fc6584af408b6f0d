/*
 * Builds the personal offer's popup in the middle of its scenario: takes the offer from the store
 * proxy, creates the window, registers it and fills it in. The offer is read anew here and not
 * handed over by the scenario.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { instantiateWindow } from '#game/controller/ui/windowSteps';
import { StoreProxy } from '#game/model/store/StoreProxy';
import { PersonalOfferWindowMediator } from '#game/view/mediators/store/PersonalOfferWindowMediator';
import { PersonalOfferWindowViewLogic } from '#game/view/vl/store/PersonalOfferWindowViewLogic';

const SCENARIO_NAME = ScenarioNames.PERSONAL_OFFER_SCENARIO;

export class CreatePersonalOfferPopupCommand extends SimpleCommand {
  execute(): void {
    const offer = this.facade.retrieveProxy(StoreProxy).createPersonalOfferData(false);
    // A new catalogue may have come while the popup was loading.
    if (!offer) {
      // The scenario is stopped, not just left, since its next steps would play and await a window
      // that was never made.
      this.sendNotification(ScenarioNotifications.STOP_SCENARIO_BY_NAME, SCENARIO_NAME);
      return;
    }
    const node = instantiateWindow(AssetsNames.PERSONAL_OFFER_WINDOW, SCENARIO_NAME);
    // No node means no window, so nothing is registered.
    if (!node) return;
    const view = new PersonalOfferWindowViewLogic(node);
    this.sendNotification(UINotifications.REGISTER_UI_WINDOW, new PersonalOfferWindowMediator(view, SCENARIO_NAME));
    // The popup keeps the data it gets here, even if the current offer changes while it is open.
    view.offer.setData(offer);
  }
}
