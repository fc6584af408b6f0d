/*
 * Loads and shows the penalty info window as one named scenario. Input is blocked during the load,
 * and the window stays until the scenario is continued.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { MediatorNames } from '#game/constants/MediatorNames';
import { PenaltyInfoWindowNotifications } from '#game/constants/penalty/PenaltyInfoWindowNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { hideLoadingOverlay, runScenario, send } from '#game/model/actions/steps';
import { blockWhileLoading, showUntilContinued } from '../ui/windowSteps';

const SCENARIO_NAME = ScenarioNames.PENALTY_INFO_WINDOW_SCENARIO;

export class StartPenaltyInfoWindowCommand extends SimpleCommand {
  execute(): void {
    // The asset is loaded ahead of the steps, so the overlay can go at once and CREATE_VIEW finds
    // what it needs.
    runScenario({
      name: SCENARIO_NAME,
      beforeLoad: blockWhileLoading(SCENARIO_NAME),
      assets: [AssetsNames.PENALTY_INFO_WINDOW],
      steps: [
        hideLoadingOverlay(),
        send(PenaltyInfoWindowNotifications.CREATE_VIEW),
        showUntilContinued(SCENARIO_NAME, MediatorNames.PENALTY_INFO_WINDOW),
      ],
    });
  }
}
