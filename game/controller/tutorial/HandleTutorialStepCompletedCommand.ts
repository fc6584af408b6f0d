/*
 * Moves the tutorial to its next step and starts it, or reports the module as completed when no
 * step data exists at the new position.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';

const { START_TUTORIAL_STEP, HANDLE_TUTORIAL_MODULE_COMPLETED } = TutorialNotifications;

export class HandleTutorialStepCompletedCommand extends SimpleCommand {
  execute(): void {
    const tutorial = this.facade.retrieveProxy(TutorialProxy);
    // An unset id counts as 0, so it becomes 1, just as 0 does.
    tutorial.currentStepId = (tutorial.currentStepId ?? 0) + 1;
    this.sendNotification(tutorial.getCurrentStepData() ? START_TUTORIAL_STEP : HANDLE_TUTORIAL_MODULE_COMPLETED);
  }
}
