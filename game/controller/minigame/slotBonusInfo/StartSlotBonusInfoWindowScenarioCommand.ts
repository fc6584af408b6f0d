/*
 * Opens the slot bonus window as a scenario: it claims the window and blocks inputs before
 * loading, creates the view, and then keeps it up until the scenario is continued.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { MediatorNames } from '#game/constants/MediatorNames';
import { SlotBonusInfoWindowNotifications } from '#game/constants/minigame/slotBonusInfo/SlotBonusInfoWindowNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { claimWindow, showUntilContinued } from '#game/controller/ui/windowSteps';
import { blockInputs, runScenario, send } from '#game/model/actions/steps';

export class StartSlotBonusInfoWindowScenarioCommand extends SimpleCommand {
  execute(): void {
    const name = ScenarioNames.SLOT_BONUS_INFO_SCENARIO;
    // The view must be created before the step that shows it, which finds it by its mediator name.
    // One scenario name is used for the claim, the block and the wait.
    runScenario({
      name,
      beforeLoad: [claimWindow(name), blockInputs(name)],
      assets: [AssetsNames.SLOT_BONUS_INFO_WINDOW],
      steps: [
        send(SlotBonusInfoWindowNotifications.CREATE_VIEW),
        showUntilContinued(name, MediatorNames.SLOT_BONUS_INFO_WINDOW),
      ],
    });
  }
}
