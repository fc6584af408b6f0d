/*
 * Copies a teammate's changed profile into the stored member and announces that same member
 * object. A player outside the own team, or a player without a team, changes nothing.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import type { ProfileEventJson } from '#game/model/network/wire/socket';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { AvatarVO } from '#game/model/user/vo/AvatarVO';

export class HandleTeamSocketPlayerDataUpdatedCommand extends SimpleCommand<ProfileEventJson> {
  execute({ body: profile }: Notification<ProfileEventJson>): void {
    const member = this.facade.retrieveProxy(TeamProxy).getMyTeam()?.getPlayer(profile.playerId);
    if (!member) return;
    member.name = profile.nickname;
    member.viewType = profile.viewType;
    // The avatar is built anew, since the event brings its parts as separate fields.
    member.avatar = new AvatarVO(profile.avatar, profile.avatarId, profile.premiumUntil);
    this.sendNotification(TeamNotifications.TEAMMATE_DATA_UPDATED, member);
  }
}
