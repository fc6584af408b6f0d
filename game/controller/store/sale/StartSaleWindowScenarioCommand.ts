/*
 * Runs the sale window as a scenario: load the asset behind a block, drop the loading overlay,
 * create the view, then show it until the scenario is continued by name.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { MediatorNames } from '#game/constants/MediatorNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { SaleWindowNotifications } from '#game/constants/store/SaleWindowNotifications';
import { blockWhileLoading, showUntilContinued } from '#game/controller/ui/windowSteps';
import { hideLoadingOverlay, runScenario, send } from '#game/model/actions/steps';

export class StartSaleWindowScenarioCommand extends SimpleCommand {
  execute(): void {
    const name = ScenarioNames.SALE_WINDOW_SCENARIO;
    // The view must be created before the step that shows it, and the asset loaded before either.
    runScenario({
      name,
      beforeLoad: blockWhileLoading(name),
      assets: [AssetsNames.SALE_WINDOW],
      steps: [
        hideLoadingOverlay(),
        send(SaleWindowNotifications.CREATE_VIEW),
        showUntilContinued(name, MediatorNames.SALE_WINDOW),
      ],
    });
  }
}
