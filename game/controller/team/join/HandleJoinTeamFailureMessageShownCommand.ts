import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { TeamTransferNotifications } from '#game/constants/team/TeamTransferNotifications';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';

/** Lets the player choose again. The list at the tutorial's end was never locked, and needs nothing. */
export class HandleJoinTeamFailureMessageShownCommand extends SimpleCommand {
  execute(): void {
    const actions = this.facade.retrieveProxy(ModelActionsProxy);
    if (actions.hasAction(ScenarioNames.TEAM_SELECTION_SCENARIO)) {
      actions.removeAction(ScenarioNames.TEAM_SELECTION_SCENARIO);
      this.sendNotification(TeamNotifications.START_TEAM_SELECTION_SCENARIO);
    } else if (actions.hasAction(ScenarioNames.TEAM_TRANSFER_SCENARIO)) {
      this.sendNotification(TeamTransferNotifications.SET_LOCKED, false);
    }
  }
}
