/*
 * Replaces the settings popup with a message popup that asks whether to delete the account.
 * Nothing is deleted here: DELETE_ACCOUNT only travels along in the message.
 */
import { MediatorNames } from '#game/constants/MediatorNames';
import { MessagePopupNotifications } from '#game/constants/popups/MessagePopupNotifications';
import { PopupsNotifications } from '#game/constants/popups/PopupsNotifications';
import { UserNotifications } from '#game/constants/user/UserNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { MessagePopupVO } from '#game/model/popups/MessagePopupVO';
import { I18n } from '#game/utils/I18n';

/** Asks first: only the confirmation's "yes" deletes. */
export class HandleSettingsDeleteAccountClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    this.sendNotification(PopupsNotifications.CLOSE_POPUP_BY_NAME, MediatorNames.SETTINGS_POPUP);
    // Just the "yes" button gets a notification, so "no" has none to send from here. The texts are
    // looked up at each click, not kept from an earlier one.
    const confirmation = new MessagePopupVO({
      title: I18n.get('popup.deleteAccount.title'),
      text: I18n.get('popup.deleteAccount.text'),
      buttonText: I18n.get('popup.deleteAccount.buttonYes'),
      secondaryButtonText: I18n.get('popup.deleteAccount.buttonNo'),
      hasSecondButton: true,
      destructive: true,
      okNotification: UserNotifications.DELETE_ACCOUNT,
    });
    this.sendNotification(MessagePopupNotifications.OPEN, confirmation);
  }
}
