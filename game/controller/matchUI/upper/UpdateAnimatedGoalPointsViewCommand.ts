/*
 * Refreshes one side of the scoreboard with animation and, if the goal points panel is open on
 * that side, its lines too. The score comes from scoreboardSide, while the body says whose side it
 * is and which goal to present.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { UpperUINotifications } from '#game/constants/matchUI/UpperUINotifications';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import type { UpdateGoalPoinsVO } from '#game/model/game/vo/UpdateGoalPoinsVO';
import { UpperUIMediator } from '#game/view/mediators/matchUI/UpperUIMediator';
import { scoreboardSide } from './scoreboard';

/** Shows a side's score as the contest holds it now, which may be later than the event that the icons flew for. */
export class UpdateAnimatedGoalPointsViewCommand extends SimpleCommand<UpdateGoalPoinsVO> {
  execute({ body: { goal, isMyTeam } }: Notification<UpdateGoalPoinsVO>): void {
    const contests = this.facade.retrieveProxy(ContestProxy);
    // Converts owner to screen side: with my team on the left, my points give true, the left, and
    // the opponent's give false, the right.
    const side = scoreboardSide(isMyTeam === contests.getCurrentContest()?.isMyTeamLeftForView);
    if (!side) return;
    const { score, team, isLeft } = side;
    this.sendNotification(UpperUINotifications.SET_SCORE_DATA, {
      [isLeft ? 'left' : 'right']: score,
      updateAnimated: true,
      goal:
        goal && contests.createGoalInfo(goal, isMyTeam, team?.getPlayer(goal.striker), team?.getPlayer(goal.assist)),
    });
    const panel = this.facade.retrieveMediator(UpperUIMediator);
    // A panel open on the other side keeps its content.
    if (panel?.goalPointsStatsActive && panel.goalPointsStatsIsLeft === isLeft)
      this.sendNotification(UpperUINotifications.UPDATE_GOAL_POINTS_DATA, isLeft);
  }
}
