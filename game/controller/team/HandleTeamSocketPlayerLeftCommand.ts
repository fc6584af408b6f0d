/*
 * Takes a member out of a known team, recalculates its level and tells the views. An event for a
 * player who is no longer there stops early, so a repeated one doesn't lower the bot count twice.
 * For the own team the player count follows, and the captain's requests are refreshed.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { TeamSocketNotifications } from '#game/constants/team/TeamSocketNotifications';
import type { MemberEventJson } from '#game/model/network/wire/socket';
import { TeamProxy } from '#game/model/team/TeamProxy';
import type { RemovePlayerFromViewVO } from '#game/model/team/vo/RemovePlayerFromViewVO';
import { refreshRequests } from './applications';

export class HandleTeamSocketPlayerLeftCommand extends SimpleCommand<MemberEventJson> {
  execute({ body: { teamId, playerId } }: Notification<MemberEventJson>): void {
    const teams = this.facade.retrieveProxy(TeamProxy);
    const team = teams.getTeam(teamId);
    const member = team?.getPlayer(playerId);
    if (!team || !member) return;
    // Removed before the level is recalculated, so that he no longer counts towards it.
    team.players.splice(team.players.indexOf(member), 1);
    team.processLevel();
    if (member.isBot) team.botCount--;

    const isMyTeam = teams.isMyTeam(teamId);
    const removal: RemovePlayerFromViewVO = { id: member.id, teamId, isMyTeam };
    this.sendNotification(TeamNotifications.TEAM_LEVEL_UPDATED, teamId);
    this.sendNotification(TeamNotifications.TEAM_ONLINE_UPDATED, teamId);
    this.sendNotification(LobbySceneNotifications.Game.REMOVE_PLAYER_FROM_VIEW, removal);
    // Someone who leaves while online is also announced as offline; the flag is cleared first,
    // because the announcement is built from the member.
    if (member.online) {
      member.online = false;
      this.sendNotification(
        TeamSocketNotifications.PLAYER_ONLINE_UPDATED,
        teams.createTeamPlayerOnlineUpdatedData(member, team),
      );
    }
    if (!isMyTeam) return;
    if (teams.isPlayerCaptain()) refreshRequests();
    this.sendNotification(TeamSocketNotifications.MY_TEAM_PLAYER_COUNT_UPDATED, team.getPlayerCount());
  }
}
