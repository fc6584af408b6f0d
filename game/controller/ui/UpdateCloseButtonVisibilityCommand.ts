/*
 * Works out from UIProxy whether the close button shows, and sends the result as a plain boolean.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { UIProxy } from '#game/model/ui/UIProxy';

export class UpdateCloseButtonVisibilityCommand extends SimpleCommand {
  execute(): void {
    const ui = this.facade.retrieveProxy(UIProxy);
    // A bound notification is not enough: the context it is meant for must also be the current
    // one.
    const visible = Boolean(ui.closeButtonNotification) && ui.closeButtonDesiredContext === ui.currentContext;
    this.sendNotification(ScoreNotifications.SET_BUTTON_ACTIVE, visible);
  }
}
