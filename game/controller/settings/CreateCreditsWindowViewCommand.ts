/*
 * Creates the credits window and registers its mediator, as the middle step of
 * StartCreditsWindowScenarioCommand, which has loaded the asset.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { instantiateWindow } from '#game/controller/ui/windowSteps';
import { CreditsWindowMediator } from '#game/view/mediators/settings/CreditsWindowMediator';
import { CreditsWindowViewLogic } from '#game/view/vl/settings/CreditsWindowViewLogic';

/**
 * Must be the name that the scenario runs under, since both the new window and its mediator are
 * tied to it.
 */
const SCENARIO_NAME = ScenarioNames.CREDITS_WINDOW_SCENARIO;

export class CreateCreditsWindowViewCommand extends SimpleCommand {
  execute(): void {
    const node = instantiateWindow(AssetsNames.CREDITS_WINDOW, SCENARIO_NAME);
    // Without a node, no mediator is registered.
    if (!node) return;
    const view = new CreditsWindowViewLogic(node);
    this.sendNotification(UINotifications.REGISTER_UI_WINDOW, new CreditsWindowMediator(view, SCENARIO_NAME));
  }
}
