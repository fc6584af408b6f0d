/*
 * Closes the goal points panel and then sends a backdrop update without a body, the counterpart of
 * the one sent on opening.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { UpperUINotifications } from '#game/constants/matchUI/UpperUINotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';

export class HandleUpperUIGoalPointsStatsCloseClickedCommand extends SimpleCommand {
  execute(): void {
    this.sendNotification(UpperUINotifications.CLOSE_GOAL_POINTS_UI);
    this.sendNotification(UINotifications.UPDATE_CLICK_BACKDROP);
  }
}
