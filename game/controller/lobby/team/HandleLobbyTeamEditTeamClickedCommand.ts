/*
 * Starts the team creation scenario in its UPDATE mode, so that the existing team is edited. A
 * player who isn't captain gets no reaction.
 */
import { TeamCreationNotifications } from '#game/constants/team/TeamCreationNotifications';
import { TeamEditMode } from '#game/constants/team/TeamEditMode';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { TeamProxy } from '#game/model/team/TeamProxy';

export class HandleLobbyTeamEditTeamClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    if (!this.facade.retrieveProxy(TeamProxy).isPlayerCaptain()) return;
    this.sendNotification(TeamCreationNotifications.START_SCENARIO, TeamEditMode.UPDATE);
  }
}
