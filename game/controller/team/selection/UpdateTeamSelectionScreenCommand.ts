/*
 * Builds the offers for the team selection screen from what TeamProxy holds and sends them with
 * SET_TEAM_DATA.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { isOnLoadingScene } from '#game/controller/scene/currentScene';
import { createOffer, createSearchOffer } from '#game/controller/team/teamOffers';
import { MonitoringProxy } from '#game/model/monitoring/MonitoringProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';

const FIRST_SESSION_TEAMS = 3;

/** Lists the search's teams while one is in force, and else the sample. */
export class UpdateTeamSelectionScreenCommand extends SimpleCommand {
  execute(): void {
    const teams = this.facade.retrieveProxy(TeamProxy);
    // Only null or undefined falls through to the sample; a search that found nothing is an empty
    // array and gives an empty list.
    const offers =
      teams.getSearchSample()?.map((team) => createSearchOffer(team)) ??
      (teams.getTeamSample() ?? []).map((team) => createOffer(team));
    // A newcomer on the loading scene sees the first three of, say, ten offers.
    const isNewcomer = this.facade.retrieveProxy(MonitoringProxy).firstSession && isOnLoadingScene();
    this.sendNotification(TeamNotifications.SET_TEAM_DATA, isNewcomer ? offers.slice(0, FIRST_SESSION_TEAMS) : offers);
  }
}
