/*
 * Brings a new member into a known team, recalculates its level and announces it. For the player's
 * own team it goes on to the team screen, the chat and the player count, and for a human member
 * also to the applications and the current match. The member must be in the team before any
 * notification is sent, because the receivers read the stored team.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { TeamSocketNotifications } from '#game/constants/team/TeamSocketNotifications';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import type { GameSocketContestMessage } from '#game/model/network/socket/messages';
import type { PlayerJoinedJson } from '#game/model/network/wire/socket';
import { TeamApplicationsProxy } from '#game/model/team/TeamApplicationsProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { TeamPlayerVO } from '#game/model/team/vo/TeamPlayerVO';
import type { TeamVO } from '#game/model/team/vo/TeamVO';
import { AvatarVO } from '#game/model/user/vo/AvatarVO';
import { TimeUtils } from '#game/utils/TimeUtils';
import { refreshRequests } from './applications';

export class HandleTeamSocketPlayerJoinedCommand extends SimpleCommand<PlayerJoinedJson> {
  execute({ body: event }: Notification<PlayerJoinedJson>): void {
    const teams = this.facade.retrieveProxy(TeamProxy);
    const team = teams.getTeam(event.teamId);
    if (!team) return;
    // An answer that crossed the event may have brought the new member already.
    const member = Object.assign(team.getPlayer(event.playerId) ?? addMember(team, event), readProfile(event));
    // Comes after the profile is copied, because that is what brings the new member's level.
    team.processLevel();
    this.sendNotification(TeamNotifications.TEAM_LEVEL_UPDATED, team.id);

    if (!teams.isMyTeam(team.id)) return;
    this.sendNotification(LobbySceneNotifications.TeamScreen.UPDATE);
    // The chat's own socket may have brought his first line before it was known whose face goes with it.
    const { id, name, avatar } = member;
    this.sendNotification(LobbySceneNotifications.ChatScreen.UPDATE_USERNAME, { senderId: id, username: name, avatar });
    this.sendNotification(TeamSocketNotifications.MY_TEAM_PLAYER_COUNT_UPDATED, team.getPlayerCount());
    // A bot gets neither of the steps below: no application is removed for it and it isn't put on
    // the pitch.
    if (member.isBot) return;
    if (teams.isPlayerCaptain()) {
      // Whoever has joined no longer needs an answer, so his application leaves the captain's
      // list.
      this.facade.retrieveProxy(TeamApplicationsProxy).removeApplication(member.id);
      refreshRequests();
    }
    this.putOnPitch(member.id);
  }

  /**
   * Tells the game view to update the newcomer in the current contest, if there is one.
   */
  private putOnPitch(playerId: string): void {
    const contests = this.facade.retrieveProxy(ContestProxy);
    const contest = contests.getCurrentContest();
    const segmentId = contests.currentSegmentId;
    // Compared with undefined, so that a segment id of 0 would still pass.
    if (!contest || segmentId === undefined) return;
    const message: GameSocketContestMessage = {
      contestId: contest.matchId,
      segmentId,
      isLeft: contest.isMyTeamLeft,
      playerId,
    };
    this.sendNotification(LobbySceneNotifications.Game.UPDATE_TEAM_PLAYER_DATA, message);
  }
}

/**
 * Starts a member as offline, not captain and last seen now; the caller fills in the profile. It
 * counts bots, so it must run only for a player who isn't in the team yet, or he would be listed
 * twice.
 */
function addMember(team: TeamVO, { playerId, isBot }: PlayerJoinedJson): TeamPlayerVO {
  const member = Object.assign(new TeamPlayerVO(), {
    id: playerId,
    isBot,
    isCaptain: false,
    isMe: false,
    online: false,
    lastSeen: TimeUtils.currentTime(),
  });
  team.players.push(member);
  if (isBot) team.botCount++;
  return member;
}

/**
 * Holds only what may also be overwritten on a member already present. Presence, captaincy and the
 * bot flag are left out, so a late event can't reset them.
 */
function readProfile(event: PlayerJoinedJson): Partial<TeamPlayerVO> {
  return {
    name: event.nickname,
    avatar: new AvatarVO(event.avatar, event.avatarId, event.premiumUntil),
    level: event.playerLevel,
    viewType: event.viewType,
    country: event.country,
  };
}
