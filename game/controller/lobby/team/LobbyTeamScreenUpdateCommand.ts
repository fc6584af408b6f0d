/*
 * Sends the player's team to the team screen, with a flag added that tells whether he is its
 * captain.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { TeamRequestsNotifications } from '#game/constants/team/TeamRequestsNotifications';
import { TeamProxy } from '#game/model/team/TeamProxy';

export class LobbyTeamScreenUpdateCommand extends SimpleCommand {
  execute(): void {
    const teams = this.facade.retrieveProxy(TeamProxy);
    const team = teams.getMyTeam();
    if (team) {
      const view = { ...team.createView(), isCaptain: teams.isPlayerCaptain() };
      this.sendNotification(LobbySceneNotifications.TeamScreen.SET_DATA, view);
    }
    // Sent with or without a team, so the requests' notification is brought up to date even when
    // SET_DATA was skipped.
    this.sendNotification(TeamRequestsNotifications.UPDATE_NOTIFICATION);
  }
}
