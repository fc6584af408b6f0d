/*
 * Shows the personal offer as one scenario: load, create, appear, wait, disappear, remove. Inputs
 * are blocked during loading and again while the popup goes away, and are free in between. The
 * store proxy supplies the offer, and the closing notification reports the step as done to the
 * lobby's chain of popups.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { MediatorNames } from '#game/constants/MediatorNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { StoreNotifications } from '#game/constants/store/StoreNotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { blockWhileLoading, destroyViews } from '#game/controller/ui/windowSteps';
import { blockInputs, hideLoadingOverlay, pause, runScenario, send, unblockInputs } from '#game/model/actions/steps';
import { LoadPersonalOfferAssetModelAction } from '#game/model/store/LoadPersonalOfferAssetModelAction';
import { StoreProxy } from '#game/model/store/StoreProxy';

/** The popup stays until it is closed, or until a purchase ends, whichever way. */
export class StartPersonalOfferScenarioCommand extends SimpleCommand {
  execute(): void {
    const store = this.facade.retrieveProxy(StoreProxy);
    // Checked before anything is blocked or loaded, so a missing offer leaves the screen
    // untouched.
    if (!store.hasPersonalOffer()) {
      console.log(`Could not show personal offer; product not found ${store.getCurrentPersonalOffer()?.productId}`);
      return;
    }
    // The close click and EndPurchaseCommand continue the scenario by this name; the pause without
    // a notification is where it waits for them.
    const name = ScenarioNames.PERSONAL_OFFER_SCENARIO;
    const window = MediatorNames.PERSONAL_OFFER_WINDOW;
    // The offer's own asset is loaded ahead of the window, so both are there when the popup is
    // created. The stamina update waits until the popup is being closed, when a purchase may have
    // changed the balance.
    runScenario({
      name,
      beforeLoad: [blockWhileLoading(name), new LoadPersonalOfferAssetModelAction(false)],
      assets: [AssetsNames.PERSONAL_OFFER_WINDOW],
      steps: [
        hideLoadingOverlay(),
        send(StoreNotifications.CREATE_PERSONAL_OFFER_POPUP),
        pause(UINotifications.PLAY_UI_WINDOW_APPEAR, window),
        unblockInputs(name),
        pause(),
        blockInputs(name),
        send(ScoreNotifications.STAMINA_SCORE_UPDATED),
        pause(UINotifications.PLAY_UI_WINDOW_DISAPPEAR, window),
        destroyViews(window),
        unblockInputs(name),
        send(StoreNotifications.PERSONAL_OFFER_LOADING_STEP_COMPLETED),
      ],
    });
  }
}
