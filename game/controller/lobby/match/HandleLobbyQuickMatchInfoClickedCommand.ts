/*
 * Opens the quick match info window on request, whether or not it has been shown before.
 */
import { QuickMatchInfoWindowNotificiations } from '#game/constants/quickMatch/QuickMatchInfoWindowNotificiations';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';

export class HandleLobbyQuickMatchInfoClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    this.sendNotification(QuickMatchInfoWindowNotificiations.START_SCENARIO);
  }
}
