/*
 * Turns the landing of a goal point icon into a score refresh. It passes on the goal and the side,
 * which UpdateAnimatedGoalPointsViewCommand uses to find the score to show.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import type { FlyingGoalPointIconPayloadVO } from '#game/model/flyingIcon/vo/FlyingGoalPointIconPayloadVO';

export class HandleGoalPointsIconMovementCompletedCommand extends SimpleCommand<FlyingGoalPointIconPayloadVO> {
  execute({ body: { goal, isMyTeam } }: Notification<FlyingGoalPointIconPayloadVO>): void {
    this.sendNotification(LobbySceneNotifications.Game.UPDATE_GOAL_POINTS_VIEW, { goal, isMyTeam });
  }
}
