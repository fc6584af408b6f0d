/*
 * Turns a click on cancel into the CANCEL_TEAM_APPLICATION notification, which starts the request,
 * and then ends the tutorial's pointing at the team button. There is no price to check here,
 * unlike in the click handler for applying.
 */
import type { Notification } from '#engine/framework/Notification';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';

export class HandleCancelTeamApplicationClickedCommand extends UserInputCommand<string> {
  protected handledExecute({ body: teamId }: Notification<string>): void {
    this.sendNotification(TeamNotifications.CANCEL_TEAM_APPLICATION, teamId);
    this.sendNotification(
      TutorialNotifications.STOP_POINTING_AT_THING,
      TutorialAnnotationOverlayViewTarget.TEAM_BUTTON,
    );
  }
}
