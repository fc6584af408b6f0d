/*
 * Starts the team requests scenario, for the captain only. A tap on a join request in the news
 * also ends up here.
 */
import { TeamRequestsNotifications } from '#game/constants/team/TeamRequestsNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { TeamProxy } from '#game/model/team/TeamProxy';

export class HandleLobbyTeamRequestsClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    if (!this.facade.retrieveProxy(TeamProxy).isPlayerCaptain()) return;
    this.sendNotification(TeamRequestsNotifications.START_SCENARIO);
  }
}
