/*
 * Turns a click on the close button into the continuation of the add-friends scenario; nothing
 * here touches the window itself.
 */
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';

export class HandleAddFriendsWindowCloseClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, ScenarioNames.ADD_FRIENDS_WINDOW_SCENARIO);
  }
}
