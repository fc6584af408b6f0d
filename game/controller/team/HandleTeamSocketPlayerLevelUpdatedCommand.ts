/*
 * Records a member's new level, recalculates the team's and announces it, then updates his row on
 * the team screen if the team is the player's own. An unknown team or member changes nothing.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import type { ServerEvents } from '#game/model/network/wire/socket';
import { TeamProxy } from '#game/model/team/TeamProxy';
import type { TeamUpdatePlayerVO } from '#game/model/team/vo/TeamUpdatePlayerVO';

type Payload = ServerEvents['teamPlayerLevelUp'];

export class HandleTeamSocketPlayerLevelUpdatedCommand extends SimpleCommand<Payload> {
  execute({ body: { teamId, playerId, playerLevel } }: Notification<Payload>): void {
    const teams = this.facade.retrieveProxy(TeamProxy);
    const team = teams.getTeam(teamId);
    const member = team?.getPlayer(playerId);
    if (!team || !member) return;
    member.level = playerLevel;
    // Must follow the member's new level and precede the notification, whose receiver reads the
    // team's level.
    team.processLevel();
    this.sendNotification(TeamNotifications.TEAM_LEVEL_UPDATED, teamId);
    if (!teams.isMyTeam(teamId)) return;
    // Places count from 1, so the first in players, at index 0, is shown as 1.
    const row: TeamUpdatePlayerVO = {
      teamLevel: team.level,
      player: member.createView(team.players.indexOf(member) + 1),
    };
    this.sendNotification(LobbySceneNotifications.TeamScreen.UPDATE_PLAYER, row);
  }
}
