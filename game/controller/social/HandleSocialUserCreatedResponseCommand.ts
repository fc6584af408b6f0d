import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';

/** The switch goes on whether or not the report has arrived. */
export class HandleSocialUserCreatedResponseCommand extends SimpleCommand {
  execute(): void {
    this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, ScenarioNames.SOCIAL_LOGIN_SCENARIO);
  }
}
