/*
 * Answers a reached merge limit with a message popup that has a title, a text and one button.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { MessagePopupNotifications } from '#game/constants/popups/MessagePopupNotifications';
import { SocialNetworkNotifications } from '#game/constants/social/SocialNetworkNotifications';
import { MessagePopupVO } from '#game/model/popups/MessagePopupVO';
import { I18n } from '#game/utils/I18n';

/** The text tables do not hold these keys yet, so the keys themselves would show. */
const untranslated = (key: string) => I18n.get(key);

export class HandleSocialMergeLimitReachedCommand extends SimpleCommand {
  execute(): void {
    // The notification for the button travels inside the message, so this command ends without
    // waiting for the player. What follows the button is decided by whoever handles
    // CANCEL_ACCOUNT_MERGE.
    const message = new MessagePopupVO({
      title: untranslated('popups.message.error'),
      text: untranslated('popups.accountMerge.messageLimitReached'),
      buttonText: untranslated('popups.message.ok'),
      okNotification: SocialNetworkNotifications.CANCEL_ACCOUNT_MERGE,
    });
    this.sendNotification(MessagePopupNotifications.OPEN, message);
  }
}
