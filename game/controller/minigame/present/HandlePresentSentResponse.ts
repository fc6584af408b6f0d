import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';

export class HandlePresentSentResponse extends SimpleCommand {
  execute(): void {
    this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, ScenarioNames.PRESENT_SCENARIO);
  }
}
