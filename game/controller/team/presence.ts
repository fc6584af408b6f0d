/*
 * Keeps the online state of team members current and tells the views about it. A member event
 * changes the stored player first and is then announced, so that the update is built from the new
 * state.
 */
import { facade } from '#engine/framework/Facade';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { TeamSocketNotifications } from '#game/constants/team/TeamSocketNotifications';
import type { MemberEventJson } from '#game/model/network/wire/socket';
import { TeamProxy } from '#game/model/team/TeamProxy';
import type { TeamPlayerVO } from '#game/model/team/vo/TeamPlayerVO';
import type { TeamVO } from '#game/model/team/vo/TeamVO';
import { TimeUtils } from '#game/utils/TimeUtils';

/** A repeated event sends nothing. */
export function changePresence({ teamId, playerId }: MemberEventJson, online: boolean): void {
  const team = facade.retrieveProxy(TeamProxy).getTeam(teamId);
  const member = team?.getPlayer(playerId);
  // An online value that was never set counts as offline, so an offline event for such a member
  // changes nothing. Unknown teams and members are ignored.
  if (!team || !member || Boolean(member.online) === online) return;
  member.online = online;
  // Holds a time only while the member is offline.
  member.lastSeen = online ? null : TimeUtils.currentTime();
  announcePresence(member, team);
}

export function announcePresence(member: TeamPlayerVO, team: TeamVO): void {
  const update = facade.retrieveProxy(TeamProxy).createTeamPlayerOnlineUpdatedData(member, team);
  facade.sendNotification(TeamNotifications.TEAM_ONLINE_UPDATED, team.id);
  facade.sendNotification(TeamSocketNotifications.PLAYER_ONLINE_UPDATED, update);
}
