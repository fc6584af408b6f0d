/*
 * Takes over the offer that the server sends after the last one was closed. It becomes the current
 * offer in the store proxy, and a short scenario then brings the banner up to date.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { StoreNotifications } from '#game/constants/store/StoreNotifications';
import { runScenario, send } from '#game/model/actions/steps';
import { LoadPersonalOfferAssetModelAction } from '#game/model/store/LoadPersonalOfferAssetModelAction';
import { StoreProxy } from '#game/model/store/StoreProxy';
import type { PersonalOfferClosedResponseVO } from '#game/model/store/vo/PersonalOfferClosedResponseVO';

export class HandlePersonalOfferClosedResponseCommand extends SimpleCommand<PersonalOfferClosedResponseVO> {
  execute({ body: { personalOffer } }: Notification<PersonalOfferClosedResponseVO>): void {
    // An answer without a new offer leaves the current one as it is.
    if (!personalOffer) return;
    const store = this.facade.retrieveProxy(StoreProxy);
    store.setCurrentPersonalOffer(store.createStoreProductFromConfig(personalOffer));
    // The new offer's asset is loaded before the banner is updated; the other way round the banner
    // could ask for a picture not yet there.
    runScenario({
      name: ScenarioNames.PERSONAL_OFFER_RELOAD_SCENARIO,
      steps: [new LoadPersonalOfferAssetModelAction(true), send(StoreNotifications.UPDATE_PERSONAL_OFFER_BANNER)],
    });
  }
}
