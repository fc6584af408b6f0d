/*
 * Computes what the ranking window shows from the current contest segment and sends it as
 * SET_DATA. Both teams go through the same ranking, each with its own goals and its own result, so
 * the same rank can earn different rewards on the two sides.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { type ContestResultType, getOpposite } from '#game/constants/contest/ContestResultType';
import { MatchType } from '#game/constants/contest/MatchType';
import { QuickMatchRankingWindowNotifications } from '#game/constants/quickMatch/QuickMatchRankingWindowNotifications';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { createNamelessPlayer } from '#game/model/contest/createNamelessPlayer';
import { resultOf } from '#game/model/contest/resultOf';
import type { ContestParticipantVO } from '#game/model/contest/vo/ContestParticipantVO';
import type { ContestSegmentVO } from '#game/model/contest/vo/ContestSegmentVO';
import type { ContestVO } from '#game/model/contest/vo/ContestVO';
import { QuickMatchProxy } from '#game/model/quickMatch/QuickMatchProxy';
import type { QuickMatchRankingLineViewVO } from '#game/model/quickMatch/vo/QuickMatchRankingLineViewVO';
import type { QuickMatchRankingWindowVO } from '#game/model/quickMatch/vo/QuickMatchRankingWindowVO';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { UserProxy } from '#game/model/user/UserProxy';

export class UpdateQuickMatchRankingWindowCommand extends SimpleCommand {
  private readonly contests = this.facade.retrieveProxy(ContestProxy);
  private readonly quickMatches = this.facade.retrieveProxy(QuickMatchProxy);

  execute(): void {
    const contest = this.contests.getCurrentContest();
    const segment = this.contests.getCurrentContestSegment();
    // With no contest the match type is undefined, which differs from QUICK_MATCH, so this check
    // covers that case too.
    if (contest?.matchType !== MatchType.QUICK_MATCH || !segment) return;
    try {
      this.sendNotification(QuickMatchRankingWindowNotifications.SET_DATA, this.createData(contest, segment));
    } catch (error) {
      // A ranking that cannot be drawn is no reason to end the match: the window keeps what it shows.
      console.error(error);
    }
  }

  private createData(contest: ContestVO, segment: ContestSegmentVO): QuickMatchRankingWindowVO {
    const { isMyTeamLeft, myTeamId, teamId } = contest;
    // The segment stores its sides as left and right. If my team is on the right, my goals are
    // read with false and the enemy's with true.
    const myTeamScore = segment.getGoals(isMyTeamLeft).length;
    const enemyTeamScore = segment.getGoals(!isMyTeamLeft).length;
    // The status is seen from my team, so the enemy list is ranked with its opposite: a 3 to 1 win
    // for us pays the other side as a loss.
    const status = resultOf(myTeamScore, enemyTeamScore);
    // The end time is the second entry of the segment's time range, or the match start if there is
    // no range.
    return {
      matchEndTs: segment.timeRange?.[1] ?? contest.matchStart,
      matchStatus: status,
      myTeamScore,
      enemyTeamScore,
      myTeamList: this.rank(segment.getParticipants(isMyTeamLeft), myTeamId, myTeamScore, status),
      enemyList: this.rank(segment.getParticipants(!isMyTeamLeft), teamId, enemyTeamScore, getOpposite(status)),
    };
  }

  /** Equal totals share a rank, and the next lower total takes the next number. */
  private rank(
    participants: readonly ContestParticipantVO[],
    teamId: string | undefined,
    goals: number,
    result: ContestResultType,
  ): QuickMatchRankingLineViewVO[] {
    const team = this.facade.retrieveProxy(TeamProxy).getTeam(teamId);
    // The reward set depends on the goals of the whole team, and the place within it on the
    // player's rank.
    const rewards = this.quickMatches.getRewardSet(goals);
    // Only a missing multiplier becomes 1; a multiplier of 0 stays 0.
    const multiplier = this.quickMatches.getRewardMultiplier(result) ?? 1;
    // Sorting works in place, so a copy is sorted and the segment's own list keeps its order.
    const ordered = [...participants].sort((a, b) => b.totalPoints - a.totalPoints);
    // A Set keeps insertion order, so the distinct totals stay descending. Totals of 300, 200, 200
    // and 100 become 300, 200 and 100, which gives the ranks 1, 2, 2 and 3.
    const totals = [...new Set(ordered.map(({ totalPoints }) => totalPoints))];
    return ordered.map(({ userId, totalPoints }) => {
      // A participant who is not found in the team, or has no name there, still gets a line, with
      // the nameless player's data.
      const player = team?.getPlayer(userId);
      const rank = totals.indexOf(totalPoints) + 1;
      return {
        id: userId,
        rank,
        ...(player?.name ? { name: player.name, avatar: player.avatar } : createNamelessPlayer()),
        isMy: this.facade.retrieveProxy(UserProxy).isMe(userId),
        flag: player?.country,
        score: totalPoints,
        reward: this.quickMatches.getRewardByPlace(rewards, rank, multiplier),
        qualified: totalPoints >= this.quickMatches.goalsQualificationBorder,
      };
    });
  }
}
