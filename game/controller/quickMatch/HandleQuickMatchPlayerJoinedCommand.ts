/*
 * Handles a player joining a quick match. The player is marked online in the team, entered in the
 * first segment of the team's contest and then announced as present. An unknown team ends the
 * command before anything changes, while a missing contest skips just the contest part.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { QuickMatchRankingWindowNotifications } from '#game/constants/quickMatch/QuickMatchRankingWindowNotifications';
import { announcePresence } from '#game/controller/team/presence';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import type { GameSocketContestMessage } from '#game/model/network/socket/messages';
import type { ServerEvents } from '#game/model/network/wire/socket';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { TeamPlayerVO } from '#game/model/team/vo/TeamPlayerVO';
import type { TeamVO } from '#game/model/team/vo/TeamVO';
import { UserProxy } from '#game/model/user/UserProxy';
import { AvatarVO } from '#game/model/user/vo/AvatarVO';
import { isSameId } from '#game/utils/isSameId';

type Payload = ServerEvents['quickMatchPlayerJoined'];

export class HandleQuickMatchPlayerJoinedCommand extends SimpleCommand<Payload> {
  execute({ body: event }: Notification<Payload>): void {
    const teams = this.facade.retrieveProxy(TeamProxy);
    const team = teams.getTeam(event.teamId);
    if (!team) return;
    // A known player keeps the stored profile; an unknown one is built from the event.
    const player = team.getPlayer(event.playerId) ?? addPlayer(team, event);
    player.online = true;
    player.lastSeen = null;
    this.enterContest(event);
    announcePresence(player, team);
  }

  private enterContest({ teamId, playerId }: Payload): void {
    const contests = this.facade.retrieveProxy(ContestProxy);
    // The event names one team, which may be on either side of the contest.
    const contest = contests.contests.find((each) => isSameId(each.teamId, teamId) || isSameId(each.myTeamId, teamId));
    const segment = contest?.segments.at(0);
    if (!contest || !segment) return;
    // With my team on the left, my own team gives true === true, so left, and the opponent gives
    // true === false, so right. With my team on the right, the opponent gives false === false, so
    // left.
    const isLeft = contest.isMyTeamLeft === isSameId(teamId, contest.myTeamId);
    // A repeated join finds the player already entered and triggers no second ranking update.
    if (!segment.hasParticipant(isLeft, playerId)) {
      // A run of 0 metres enters the player.
      segment.incrementScore(isLeft, playerId, 0, 0, 1);
      if (this.facade.hasMediator(MediatorNames.QUICK_MATCH_RANKING_WINDOW))
        this.sendNotification(QuickMatchRankingWindowNotifications.UPDATE);
    }
    const isMe = this.facade.retrieveProxy(UserProxy).isMe(playerId);
    // The running game hears of other players only, and only for the match being played.
    if (isMe || !contests.isCurrentMatch(contest.matchId)) return;
    // Segment 0 is the one the player was entered in above.
    const message: GameSocketContestMessage = { contestId: contest.matchId, segmentId: 0, playerId, isLeft };
    this.sendNotification(LobbySceneNotifications.Game.UPDATE_TEAM_PLAYER_DATA, message);
  }
}

function addPlayer(team: TeamVO, event: Payload): TeamPlayerVO {
  const player = Object.assign(new TeamPlayerVO(), {
    id: event.playerId,
    avatar: new AvatarVO(event.avatar, event.avatarId, event.premiumUntil),
    name: event.nickname,
    country: event.country,
    level: event.playerLevel,
  });
  team.players.push(player);
  // Runs after the push, when the new player is already in the list.
  team.processLevel();
  return player;
}
