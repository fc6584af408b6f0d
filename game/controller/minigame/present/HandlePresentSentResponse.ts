/*
 * Reports the server's answer to the present scenario, as one of the two continues it waits for.
 * Nothing from the answer itself is used here.
 */
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { MinigameAnswerCommand } from '../MinigameAnswerCommand';

export class HandlePresentSentResponse extends MinigameAnswerCommand {
  protected override show(): void {
    this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, ScenarioNames.PRESENT_SCENARIO);
  }
}
