import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { AssetsLoaderProxy } from '#game/model/assets/AssetsLoaderProxy';
import { CreditsWindowMediator } from '#game/view/mediators/settings/CreditsWindowMediator';
import { CreditsWindowViewLogic } from '#game/view/vl/settings/CreditsWindowViewLogic';

const SCENARIO_NAME = ScenarioNames.CREDITS_WINDOW_SCENARIO;

export class CreateCreditsWindowViewCommand extends SimpleCommand {
  execute(): void {
    const prefab = this.facade.retrieveProxy(AssetsLoaderProxy).getPrefab(AssetsNames.CREDITS_WINDOW);
    if (prefab) {
      const view = new CreditsWindowViewLogic(prefab.instantiate());
      this.sendNotification(UINotifications.REGISTER_UI_WINDOW, new CreditsWindowMediator(view, SCENARIO_NAME));
    } else {
      // No window will ever continue the scenario.
      this.sendNotification(ScenarioNotifications.STOP_SCENARIO_BY_NAME, SCENARIO_NAME);
      this.sendNotification(UINotifications.REMOVE_BLOCK_INPUTS_REQUEST, SCENARIO_NAME);
    }
  }
}
