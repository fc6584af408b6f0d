/*
 * Follows the popup about a refused join, and picks the way back by whether the team selection
 * scenario is still among the running actions.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RequestType } from '#game/constants/network/RequestType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { catchUpWithTeams } from '#game/controller/team/catchUp';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';

/** Lets the player choose again, from a new list. */
export class HandleJoinTeamFailureMessageShownCommand extends SimpleCommand {
  execute(): void {
    const actions = this.facade.retrieveProxy(ModelActionsProxy);
    if (actions.hasAction(ScenarioNames.TEAM_SELECTION_SCENARIO)) {
      // The old run goes first, because the notification below starts a scenario of the same kind
      // again from its beginning.
      actions.removeAction(ScenarioNames.TEAM_SELECTION_SCENARIO);
      this.sendNotification(TeamNotifications.START_TEAM_SELECTION_SCENARIO);
    } else {
      catchUpWithTeams(RequestType.JOIN_TEAM);
    }
  }
}
