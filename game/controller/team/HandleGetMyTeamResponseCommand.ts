/*
 * Stores the answer about the player's own team, both as his team and among the known ones, and
 * takes the current league from it. An answer without a team sets the league to undefined.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { SeasonProxy } from '#game/model/season/SeasonProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';
import type { TeamVO } from '#game/model/team/vo/TeamVO';

export class HandleGetMyTeamResponseCommand extends SimpleCommand<TeamVO | null | undefined> {
  execute({ body: team }: Notification<TeamVO | null | undefined>): void {
    const teams = this.facade.retrieveProxy(TeamProxy);
    teams.setMyTeam(team);
    teams.addKnownTeam(team);
    this.facade.retrieveProxy(SeasonProxy).currentLeague = team?.league;
  }
}
