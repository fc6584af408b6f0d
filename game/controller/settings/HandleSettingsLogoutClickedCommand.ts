/*
 * Closes the settings popup, then passes the logout on as a notification. Unlike the deletion of
 * an account, it puts no question in between.
 */
import { MediatorNames } from '#game/constants/MediatorNames';
import { PopupsNotifications } from '#game/constants/popups/PopupsNotifications';
import { SocialNetworkNotifications } from '#game/constants/social/SocialNetworkNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';

export class HandleSettingsLogoutClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    this.sendNotification(PopupsNotifications.CLOSE_POPUP_BY_NAME, MediatorNames.SETTINGS_POPUP);
    this.sendNotification(SocialNetworkNotifications.LOGOUT);
  }
}
