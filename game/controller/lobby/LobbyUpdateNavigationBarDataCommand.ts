import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { GeolocationProxy } from '#game/model/geolocation/GeolocationProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { TeamAvatarVO } from '#game/model/team/vo/TeamAvatarVO';
import { UserProxy } from '#game/model/user/UserProxy';

export class LobbyUpdateNavigationBarDataCommand extends SimpleCommand {
  execute(): void {
    const user = this.facade.retrieveProxy(UserProxy);
    const team = this.facade.retrieveProxy(TeamProxy).getMyTeam();
    const avatar = user.getAvatar();
    avatar.premiumUntil = team?.getPlayer(user.getUserId())?.avatar.premiumUntil;
    this.sendNotification(LobbySceneNotifications.SET_NAVIGATION_BAR_DATA, {
      avatar,
      teamAvatar: team?.createAvatar() ?? TeamAvatarVO.DEFAULT_VIEW,
      countryName: team ? team.region : this.facade.retrieveProxy(GeolocationProxy).region,
      teamButtonAvailable: team !== undefined,
    });
  }
}
