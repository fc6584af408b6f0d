/*
 * Opens the penalty info window by wrapping its node in view logic and a mediator, which is then
 * registered as a UI window. The same scenario name goes to the node's creation and to the
 * mediator, so the two must not drift apart.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { PenaltyInfoWindowMediator } from '#game/view/mediators/penalty/PenaltyInfoWindowMediator';
import { PenaltyInfoWindowViewLogic } from '#game/view/vl/penalty/PenaltyInfoWindowViewLogic';
import { instantiateWindow } from '../ui/windowSteps';

const SCENARIO_NAME = ScenarioNames.PENALTY_INFO_WINDOW_SCENARIO;

export class CreatePenaltyInfoWindowCommand extends SimpleCommand {
  execute(): void {
    const node = instantiateWindow(AssetsNames.PENALTY_INFO_WINDOW, SCENARIO_NAME);
    // Without a node there is nothing to wrap, so no window is registered.
    if (!node) return;
    const mediator = new PenaltyInfoWindowMediator(new PenaltyInfoWindowViewLogic(node), SCENARIO_NAME);
    this.sendNotification(UINotifications.REGISTER_UI_WINDOW, mediator);
  }
}
