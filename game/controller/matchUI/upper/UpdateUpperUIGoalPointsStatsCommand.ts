/*
 * Sends the goal points panel the points of one side and a ranked line for each team member who
 * has scored. The side's segment supplies the points, and the team supplies names and avatars.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { UpperUINotifications } from '#game/constants/matchUI/UpperUINotifications';
import type { ContestParticipantVO } from '#game/model/contest/vo/ContestParticipantVO';
import type { UpperUIGoalPointsStatsPlayerVO } from '#game/model/matchUI/vo/UpperUIGoalPointsStatsPlayerVO';
import { UserProxy } from '#game/model/user/UserProxy';
import type { ScoreboardSide } from './scoreboard';
import { scoreboardSide } from './scoreboard';

export class UpdateUpperUIGoalPointsStatsCommand extends SimpleCommand<boolean> {
  execute({ body: isLeft }: Notification<boolean>): void {
    const side = scoreboardSide(isLeft);
    if (!side) return;
    const { current = 0, max = 0 } = side.segment.getGoalPoints(isLeft);
    this.sendNotification(UpperUINotifications.SET_GOAL_POINTS_DATA, {
      isLeft,
      isMyTeam: side.isMyTeam,
      currentPoints: current,
      maxPoints: max,
      team: this.createLines(side),
    });
  }

  private createLines({ segment, team, isLeft, isMyTeam }: ScoreboardSide): UpperUIGoalPointsStatsPlayerVO[] {
    const user = this.facade.retrieveProxy(UserProxy);
    // Whoever has left the team goes last. The segment's own list is sorted, so that ties keep their last order.
    const rank = ({ userId, goalPoints }: ContestParticipantVO) => (team?.getPlayer(userId) ? goalPoints : -1);
    // Positions are given before lines are dropped, yet leave no gaps, because dropped entries
    // sort behind the scorers. With points A 3, B 5, C 0, D 2 and A gone from the team, the ranks
    // are -1, 5, 0, 2 and the order is B, D, C, A. B becomes 1 and D becomes 2, while C and A
    // vanish.
    return segment
      .getParticipantsView(isLeft)
      .sort((a, b) => rank(b) - rank(a))
      .flatMap(({ userId, goalPoints: score }, index) => {
        const member = team?.getPlayer(userId);
        if (!member || score < 1) return [];
        const { name, avatar } = member;
        return { userId, name, avatar, isMe: user.isMe(userId), isMyTeam, position: index + 1, score };
      });
  }
}
