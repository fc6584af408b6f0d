import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { MessagePopupNotifications } from '#game/constants/popups/MessagePopupNotifications';
import type { GameSocketServerMessage } from '#game/model/network/socket/messages';
import { MessagePopupVO } from '#game/model/popups/MessagePopupVO';
import { UserProxy } from '#game/model/user/UserProxy';
import { I18n } from '#game/utils/I18n';

/** The new team comes with the reload. */
export class HandleTeamSocketTeamApplicationAcceptedCommand extends SimpleCommand<GameSocketServerMessage> {
  execute({ body: { playerId, teamName } }: Notification<GameSocketServerMessage>): void {
    if (!this.facade.retrieveProxy(UserProxy).isMe(playerId)) return;
    const message = new MessagePopupVO({
      title: I18n.get('popup.teamApplicationAccepted.title'),
      text: I18n.get('popup.teamApplicationAccepted.text', { value: teamName }),
      buttonText: I18n.get('popup.teamApplicationAccepted.button'),
      okNotification: ApplicationNotifications.RELOAD_APPLICATION,
      addToCanvas: false,
    });
    this.sendNotification(MessagePopupNotifications.OPEN, message);
  }
}
