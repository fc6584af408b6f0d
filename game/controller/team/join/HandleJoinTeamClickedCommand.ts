/*
 * Turns a click on join into a JOIN_TEAM notification for the chosen team, and then stops the
 * tutorial pointing at the team button.
 */
import type { Notification } from '#engine/framework/Notification';
import { LoadingSceneNotifications } from '#game/constants/loading/LoadingSceneNotifications';
import { LoadingSceneScreenType } from '#game/constants/loading/LoadingSceneScreenType';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';

export class HandleJoinTeamClickedCommand extends UserInputCommand<string> {
  protected handledExecute({ body: teamId }: Notification<string>): void {
    // The locked screen is asked for before JOIN_TEAM goes out, so that the switch precedes the
    // request and the player does not face the team choice while it runs.
    this.sendNotification(LoadingSceneNotifications.SET_ACTIVE_SCREEN, LoadingSceneScreenType.LOCKED);
    this.sendNotification(TeamNotifications.JOIN_TEAM, teamId);
    this.sendNotification(
      TutorialNotifications.STOP_POINTING_AT_THING,
      TutorialAnnotationOverlayViewTarget.TEAM_BUTTON,
    );
  }
}
