/*
 * Runs the credits from the click to their end: block while the asset loads, lift the overlay,
 * create the view and show it until the player continues.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { MediatorNames } from '#game/constants/MediatorNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { CreditsWindowNotifications } from '#game/constants/settings/CreditsWindowNotifications';
import { blockWhileLoading, showUntilContinued } from '#game/controller/ui/windowSteps';
import { hideLoadingOverlay, runScenario, send } from '#game/model/actions/steps';

export class StartCreditsWindowScenarioCommand extends SimpleCommand {
  execute(): void {
    const name = ScenarioNames.CREDITS_WINDOW_SCENARIO;
    // CREATE_VIEW stands after the load, which it needs, and before showUntilContinued, which
    // refers to the window's mediator by name.
    runScenario({
      name,
      beforeLoad: blockWhileLoading(name),
      assets: [AssetsNames.CREDITS_WINDOW],
      steps: [
        hideLoadingOverlay(),
        send(CreditsWindowNotifications.CREATE_VIEW),
        showUntilContinued(name, MediatorNames.CREDITS_WINDOW),
      ],
    });
  }
}
