/*
 * Runs the scenario of the info window: its asset is loaded, the loading overlay is hidden,
 * CREATE_VIEW builds the window and the last step keeps it up until the scenario is continued.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { MediatorNames } from '#game/constants/MediatorNames';
import { QuickMatchInfoWindowNotificiations } from '#game/constants/quickMatch/QuickMatchInfoWindowNotificiations';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { hideLoadingOverlay, runScenario, send } from '#game/model/actions/steps';
import { blockWhileLoading, showUntilContinued } from '../ui/windowSteps';

export class StartQuickMatchInfoWindowCommand extends SimpleCommand {
  execute(): void {
    // One name serves the scenario, its input block and the last step, so they must not differ.
    const name = ScenarioNames.QUICK_MATCH_INFO_WINDOW_SCENARIO;
    runScenario({
      name,
      beforeLoad: blockWhileLoading(name),
      assets: [AssetsNames.QUICK_MATCH_INFO_WINDOW],
      steps: [
        hideLoadingOverlay(),
        send(QuickMatchInfoWindowNotificiations.CREATE_VIEW),
        showUntilContinued(name, MediatorNames.QUICK_MATCH_INFO_WINDOW),
      ],
    });
  }
}
