/*
 * Compares the running client with the minimum held by `ApplicationProxy`, then either completes
 * inside the call or opens a persistent popup whose button sends a notification.
 */
import { LoadingSceneNotifications } from '#game/constants/loading/LoadingSceneNotifications';
import { MessagePopupNotifications } from '#game/constants/popups/MessagePopupNotifications';
import { ModelAction } from '#game/model/actions/ModelAction';
import { MessagePopupVO } from '#game/model/popups/MessagePopupVO';
import { I18n } from '#game/utils/I18n';
import { ApplicationProxy } from './ApplicationProxy';

/** Never completes for a client that is too old: that one stays behind a message that leads to the store. */
export class CheckClientVersionModelAction extends ModelAction {
  override execute(): void {
    // Also true while no minimum is set, so that has to be stored before this step runs. Places
    // compare as numbers: 1.10.0 satisfies 1.9.3, because 10 > 9 decides.
    if (this.facade.retrieveProxy(ApplicationProxy).minRequiredVersionSatisfied) {
      this.makeCompleteCallback();
      return;
    }
    const message = new MessagePopupVO({
      title: I18n.get('popup.invalidVersion.title'),
      text: I18n.get('popup.invalidVersion.text'),
      buttonText: I18n.get('popup.invalidVersion.button'),
      okNotification: LoadingSceneNotifications.INVALID_VERSION_BUTTON_CLICKED,
      persistent: true,
    });
    this.sendNotification(MessagePopupNotifications.OPEN, message);
  }
}
