/*
 * Turns a press of the back button into whatever notification UIProxy holds at that moment.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { UIProxy } from '#game/model/ui/UIProxy';

/** Not gated itself: the command of the bound notification is. */
export class HandleScoreBackButtonClickedCommand extends SimpleCommand {
  execute(): void {
    const { closeButtonNotification } = this.facade.retrieveProxy(UIProxy);
    // With nothing bound, the press still ends the tutorial's pointing below.
    if (closeButtonNotification) this.sendNotification(closeButtonNotification);
    this.sendNotification(TutorialNotifications.STOP_POINTING_AT_THING);
  }
}
