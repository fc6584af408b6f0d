/*
 * Passes a tap on the settings button on as the notification that opens the settings.
 */
import { SettingsNotifications } from '#game/constants/settings/SettingsNotifications';
import { UserInputCommand } from '../../core/UserInputCommand';

export class HandleLobbySettingsClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    this.sendNotification(SettingsNotifications.OPEN);
  }
}
