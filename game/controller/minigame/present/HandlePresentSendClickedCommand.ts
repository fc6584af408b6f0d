/*
 * Reacts to the tap that sends a present: it moves the scenario on, then starts the request and
 * the window's animation side by side.
 */
import type { Notification } from '#engine/framework/Notification';
import { PresentNotifications } from '#game/constants/minigame/present/PresentNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';

export class HandlePresentSendClickedCommand extends UserInputCommand<number> {
  protected handledExecute({ body: optionId }: Notification<number>): void {
    // First, so that the scenario refuses further taps and is ready for the answer.
    this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, ScenarioNames.PRESENT_SCENARIO);
    // The same option id goes to both. The scenario waits for the two to end in either order, so
    // neither waits for the other here.
    this.sendNotification(PresentNotifications.SEND_PRESENT, optionId);
    this.sendNotification(PresentNotifications.PLAY_ANIMATION, optionId);
  }
}
