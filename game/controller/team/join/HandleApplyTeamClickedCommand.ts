/*
 * Decides whether a click on apply leads to an application or to the gold shop. In both cases the
 * tutorial stops pointing at the team button.
 */
import type { Notification } from '#engine/framework/Notification';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { openGoldShop, transferPrice } from '#game/controller/team/prices';

/** An application costs what a transfer does, and the server's refusal would read as a lost connection. */
export class HandleApplyTeamClickedCommand extends UserInputCommand<string> {
  protected handledExecute({ body: teamId }: Notification<string>): void {
    // Only a known price above the balance blocks the application: a price of 50 with 30 gold
    // opens the shop, while a null price gives undefined, not false, and lets it through.
    if (transferPrice()?.affordable === false) openGoldShop();
    else this.sendNotification(TeamNotifications.APPLY_TEAM, teamId);
    this.sendNotification(
      TutorialNotifications.STOP_POINTING_AT_THING,
      TutorialAnnotationOverlayViewTarget.TEAM_BUTTON,
    );
  }
}
