/*
 * Shows the settings and turns taps into events for its owner, except that a tap on the user id is
 * handled here and copies it. The listeners are added once in the constructor and setData merely
 * refreshes what is shown, so it can be called again without doubling them.
 */
import type { Node } from '#engine/core/Node';
import type { SettingsViewVO } from '#game/model/settings/SettingsViewVO';
import { ClipboardUtils } from '#game/utils/ClipboardUtils';
import { eventName } from '#game/utils/Event';
import { I18n } from '#game/utils/I18n';
import { setLabel } from '#game/view/vl/label/setLabel';
import { PopupViewLogic } from '#game/view/vl/popups/PopupViewLogic';
import { ToggleViewLogic } from '#game/view/vl/ui/ToggleViewLogic';

export class SettingsPopupViewLogic extends PopupViewLogic {
  /** Comes with the switch's new state. */
  static readonly SOUNDS_TOGGLED = eventName<boolean>('soundsToggled');
  static readonly DELETE_ACCOUNT_CLICKED = 'deleteAccountClicked';
  static readonly FACEBOOK_CLICKED = 'facebookClicked';
  static readonly LOGOUT_CLICKED = 'logoutClicked';
  static readonly CREDITS_CLICKED = 'creditsClicked';

  private readonly soundsToggle = new ToggleViewLogic(this.viewData.require('Sounds/Toggle'));
  private userId = '';

  constructor(node: Node) {
    super(node);
    // Passes the switch's change on under the popup's own event name, so the owner need not reach
    // into the toggle.
    this.forward(this.soundsToggle, ToggleViewLogic.STATE_CHANGE, SettingsPopupViewLogic.SOUNDS_TOGGLED);
    this.dispatchOnTap('DeleteAccount/Button', SettingsPopupViewLogic.DELETE_ACCOUNT_CLICKED);
    this.dispatchOnTap('FacebookButton', SettingsPopupViewLogic.FACEBOOK_CLICKED);
    this.dispatchOnTap('LogoutButton', SettingsPopupViewLogic.LOGOUT_CLICKED);
    this.dispatchOnTap('CreditsButton', SettingsPopupViewLogic.CREDITS_CLICKED);
    // Raises the base class's close event, so owners need no extra listener for this button.
    this.dispatchOnTap('BigCloseButton', PopupViewLogic.EVENT_CLOSE);
    // The id is read at the moment of the tap, so the listener can be added before setData has
    // supplied one, and after a refresh the newer id is copied.
    this.onTap('UserIdGroup', () => ClipboardUtils.write(this.userId));
  }

  setData({ soundsEnabled, versionString, userId }: SettingsViewVO): void {
    this.userId = userId;
    this.soundsToggle.setState(soundsEnabled);
    setLabel(this.viewData, 'VersionLabel', I18n.get('popup.settings.version', { value: versionString }));
    setLabel(this.viewData, 'UserIdGroup/Label', I18n.get('popup.settings.userId', { value: userId }));
  }
}
