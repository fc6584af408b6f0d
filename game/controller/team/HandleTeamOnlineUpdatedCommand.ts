/*
 * Announces how many of a team's members are online, as the stored team counts them, and refreshes
 * the team screen and the chat if it is the player's own. The notification carries just an id, so
 * presence must be changed in the team beforehand. An unknown team is ignored.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { TeamSocketNotifications } from '#game/constants/team/TeamSocketNotifications';
import { TeamProxy } from '#game/model/team/TeamProxy';
import type { UpdateTeamOnlineVO } from '#game/model/team/vo/UpdateTeamOnlineVO';

export class HandleTeamOnlineUpdatedCommand extends SimpleCommand<string> {
  execute({ body: teamId }: Notification<string>): void {
    const teams = this.facade.retrieveProxy(TeamProxy);
    const team = teams.getTeam(teamId);
    if (!team) return;
    const update: UpdateTeamOnlineVO = { teamId, online: team.getTeamOnline() };
    this.sendNotification(TeamSocketNotifications.UPDATE_TEAM_ONLINE, update);
    if (!teams.isMyTeam(teamId)) return;
    this.sendNotification(LobbySceneNotifications.TeamScreen.UPDATE);
    this.sendNotification(LobbySceneNotifications.ChatScreen.SET_ONLINE_PLAYERS, team.getPlayersOnline());
  }
}
