/*
 * Settles a finished match: the held contest gets its flag, reward and result, then the screens
 * are told, and play ends last. The notifications and endPlay run even when the contest is not
 * held, so the leaderboard update is asked for either way.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import { MatchType } from '#game/constants/contest/MatchType';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { resultOf } from '#game/model/contest/resultOf';
import type { ContestVO } from '#game/model/contest/vo/ContestVO';
import type { ServerEvents } from '#game/model/network/wire/socket';
import { UserProxy } from '#game/model/user/UserProxy';
import { endPlay } from './endPlay';

type Payload = ServerEvents['contestFinished'];

export class HandleContestFinishedCommand extends SimpleCommand<Payload> {
  execute({ body: event }: Notification<Payload>): void {
    const contests = this.facade.retrieveProxy(ContestProxy);
    contests.forgetPast();
    const contest = contests.getContest(event.contestId);
    if (contest) {
      contest.finished = true;
      for (const segment of contest.segments) contests.updateSegmentMessageData(segment);
      contest.hasReward = event.hasReward;
      // The event names no result, and the one that came with the contest is from before the final whistle.
      const goalsOf = (isMyTeam: boolean) => contest.getTeamGoals(isMyTeam === Boolean(contest.isMyTeamLeftForView));
      // resultOf takes the goals of the player's team first. With isMyTeamLeftForView false or
      // unset, goalsOf(true) calls getTeamGoals(false) and goalsOf(false) calls
      // getTeamGoals(true); with it true, the flags pass through unchanged.
      contest.result = resultOf(goalsOf(true).length, goalsOf(false).length);
      // Must follow the copying of hasReward from the event, since hiding the match sets it back
      // to false.
      if (contest.matchType === MatchType.QUICK_MATCH) this.hideUnlessPlayed(contest);
    }
    this.sendNotification(ContestNotifications.CONTEST_FINISHED_LEADERBOARD_UPDATE);
    this.sendNotification(LobbySceneNotifications.MatchScreen.UPDATE);
    this.sendNotification(LobbySceneNotifications.PlayerScreen.UPDATE);
    endPlay(event, contests.createSegmentCloseData(true, false));
  }

  /**
   * Hides a quick match in which the player is a participant on neither side. Only the first
   * segment is looked at; without one the match stays visible and an error is logged.
   */
  private hideUnlessPlayed(contest: ContestVO): void {
    const userId = this.facade.retrieveProxy(UserProxy).getUserId() ?? '';
    const segment = contest.segments.at(0);
    if (!segment) {
      console.error(`Quick match ${contest.matchId} has finished without a segment`);
      return;
    }
    if (segment.hasParticipant(true, userId) || segment.hasParticipant(false, userId)) return;
    contest.hidden = true;
    contest.hasReward = false;
    this.sendNotification(LobbySceneNotifications.MatchScreen.REMOVE_CONTEST_FROM_LIST, contest.matchId);
  }
}
