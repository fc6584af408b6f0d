/*
 * Runs the energy reward window from loading to removal as one scenario. Inputs are blocked while
 * the asset loads and freed once the window has appeared. The scenario then rests with the window
 * unlocked; when it is continued, the window is locked again before it disappears and is
 * destroyed, so it takes no clicks on its way out.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { MediatorNames } from '#game/constants/MediatorNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { StoreEnergyRewardWindowNotifications } from '#game/constants/store/StoreEnergyRewardWindowNotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { blockWhileLoading, destroyViews } from '#game/controller/ui/windowSteps';
import { hideLoadingOverlay, pause, runScenario, send, unblockInputs } from '#game/model/actions/steps';
import type { StoreProductVO } from '#game/model/store/vo/StoreProductVO';

const { CREATE_VIEW, SET_LOCKED } = StoreEnergyRewardWindowNotifications;

export class StartStoreEnergyRewardWindowScenarioCommand extends SimpleCommand<StoreProductVO> {
  /**
   * The first reward alone is shown; a product without rewards sends undefined, which the creating
   * command accepts.
   */
  execute({ body: product }: Notification<StoreProductVO>): void {
    const name = ScenarioNames.STORE_ENERGY_REWARD_WINDOW_SCENARIO;
    // Appearance, disappearance and removal address the window by this one name.
    const window = MediatorNames.STORE_ENERGY_REWARD_WINDOW;
    runScenario({
      name,
      beforeLoad: blockWhileLoading(name),
      assets: [AssetsNames.STORE_ENERGY_REWARD_WINDOW],
      steps: [
        hideLoadingOverlay(),
        send(CREATE_VIEW, product.rewards?.at(0)),
        pause(UINotifications.PLAY_UI_WINDOW_APPEAR, window),
        unblockInputs(name),
        pause(SET_LOCKED, false),
        send(SET_LOCKED, true),
        pause(UINotifications.PLAY_UI_WINDOW_DISAPPEAR, window),
        destroyViews(window),
      ],
    });
  }
}
