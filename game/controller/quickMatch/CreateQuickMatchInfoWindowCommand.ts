/*
 * Builds the quick match info window from its loaded asset, registers it and fills in the goals
 * needed to qualify. The scenario name goes to both the node and the mediator, and it is the one
 * the start command runs under.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { QuickMatchProxy } from '#game/model/quickMatch/QuickMatchProxy';
import { QuickMatchInfoWindowMediator } from '#game/view/mediators/quickMatch/QuickMatchInfoWindowMediator';
import { QuickMatchInfoWindowViewLogic } from '#game/view/vl/quickMatch/QuickMatchInfoWindowViewLogic';
import { instantiateWindow } from '../ui/windowSteps';

const SCENARIO_NAME = ScenarioNames.QUICK_MATCH_INFO_WINDOW_SCENARIO;

export class CreateQuickMatchInfoWindowCommand extends SimpleCommand {
  execute(): void {
    const node = instantiateWindow(AssetsNames.QUICK_MATCH_INFO_WINDOW, SCENARIO_NAME);
    // Without a node no mediator is registered.
    if (!node) return;
    const view = new QuickMatchInfoWindowViewLogic(node);
    this.sendNotification(UINotifications.REGISTER_UI_WINDOW, new QuickMatchInfoWindowMediator(view, SCENARIO_NAME));
    // HandleQuickMatchResponseCommand stores this border from the room response.
    view.setData({ goalQualificationBorder: this.facade.retrieveProxy(QuickMatchProxy).goalsQualificationBorder });
  }
}
