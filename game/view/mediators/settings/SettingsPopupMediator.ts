/*
 * Turns the player's choices in the settings popup into notifications and carries out none of them
 * itself. Closing is not handled here, since the constructor of PopupMediator already listens for
 * it.
 */
import { MediatorNames } from '#game/constants/MediatorNames';
import { SettingsNotifications } from '#game/constants/settings/SettingsNotifications';
import { PopupMediator } from '#game/view/mediators/popups/PopupMediator';
import { SettingsPopupViewLogic } from '#game/view/vl/settings/SettingsPopupViewLogic';

export class SettingsPopupMediator extends PopupMediator<SettingsPopupViewLogic> {
  static readonly NAME = MediatorNames.SETTINGS_POPUP;

  constructor(view: SettingsPopupViewLogic) {
    super(SettingsPopupMediator.NAME, view);
  }

  override onRegister(): void {
    // These five relays only report a click; logging out or deleting the account is up to whoever
    // handles the notification.
    this.relay(SettingsPopupViewLogic.SOUNDS_TOGGLED, SettingsNotifications.TOGGLE_SOUNDS_CLICKED);
    this.relay(SettingsPopupViewLogic.DELETE_ACCOUNT_CLICKED, SettingsNotifications.DELETE_ACCOUNT_CLICKED);
    this.relay(SettingsPopupViewLogic.FACEBOOK_CLICKED, SettingsNotifications.FACEBOOK_CLICKED);
    this.relay(SettingsPopupViewLogic.LOGOUT_CLICKED, SettingsNotifications.LOGOUT_CLICKED);
    this.relay(SettingsPopupViewLogic.CREDITS_CLICKED, SettingsNotifications.CREDITS_CLICKED);
  }
}
