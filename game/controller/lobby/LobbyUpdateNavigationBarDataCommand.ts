/*
 * Gathers what the navigation bar shows into a single notification. A player without a team gets
 * the default team avatar, the region from GeolocationProxy instead of the team's, and a team
 * button marked as unavailable.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { GeolocationProxy } from '#game/model/geolocation/GeolocationProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { TeamAvatarVO } from '#game/model/team/vo/TeamAvatarVO';

export class LobbyUpdateNavigationBarDataCommand extends SimpleCommand {
  execute(): void {
    const teams = this.facade.retrieveProxy(TeamProxy);
    const team = teams.getMyTeam();
    this.sendNotification(LobbySceneNotifications.SET_NAVIGATION_BAR_DATA, {
      avatar: teams.createMyAvatar(),
      teamAvatar: team?.createAvatar() ?? TeamAvatarVO.DEFAULT_VIEW,
      countryName: team ? team.region : this.facade.retrieveProxy(GeolocationProxy).region,
      teamButtonAvailable: team !== undefined,
    });
  }
}
