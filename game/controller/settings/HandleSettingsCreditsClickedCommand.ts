/*
 * Replaces the settings popup with the credits. The popup is told to close first, so it is not
 * left open while the credits scenario loads its window.
 */
import { MediatorNames } from '#game/constants/MediatorNames';
import { PopupsNotifications } from '#game/constants/popups/PopupsNotifications';
import { CreditsWindowNotifications } from '#game/constants/settings/CreditsWindowNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';

export class HandleSettingsCreditsClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    this.sendNotification(PopupsNotifications.CLOSE_POPUP_BY_NAME, MediatorNames.SETTINGS_POPUP);
    this.sendNotification(CreditsWindowNotifications.START_SCENARIO);
  }
}
