/*
 * Reacts to a tap on a team's score according to what the goal points panel shows at that moment.
 * A closed panel is filled, opened and given a backdrop; an open one just gets the other side's
 * data.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { UpperUINotifications } from '#game/constants/matchUI/UpperUINotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';
import { ClickBackdropVO } from '#game/model/ui/ClickBackdropVO';
import { UpperUIMediator } from '#game/view/mediators/matchUI/UpperUIMediator';

/** Opens a side's goal points, or turns the open panel to that side. It works during a turn too. */
export class HandleUpperUITeamScoreClickedCommand extends SimpleCommand<boolean> {
  execute({ body: isLeft }: Notification<boolean>): void {
    const panel = this.facade.retrieveMediator(UpperUIMediator);
    if (!panel || this.facade.retrieveProxy(TutorialProxy).isTutorialActive) return;
    const isOpen = panel.goalPointsStatsActive;
    // A second tap on the side already shown does not close the panel; that is left to the
    // backdrop.
    if (isOpen && panel.goalPointsStatsIsLeft === isLeft) return;
    // Sent ahead of the opening, so that the panel has this side's data when it appears.
    this.sendNotification(UpperUINotifications.UPDATE_GOAL_POINTS_DATA, isLeft);
    if (isOpen) return;
    this.sendNotification(UpperUINotifications.OPEN_GOAL_POINTS_UI);
    this.sendNotification(
      UINotifications.UPDATE_CLICK_BACKDROP,
      new ClickBackdropVO(
        UpperUINotifications.GOAL_POINTS_CLOSE_CLICKED,
        undefined,
        panel.goalPointsStatsBoundingBoxes,
      ),
    );
  }
}
