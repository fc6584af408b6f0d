/*
 * Takes in one live chat message: drops it if it is known, stores it, shows it and refreshes the
 * chat badge.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import { MediatorNames } from '#game/constants/MediatorNames';
import { isScreenShown } from '#game/controller/lobby/isScreenShown';
import { setBadge } from '#game/controller/lobby/setBadge';
import { ChatProxy } from '#game/model/chat/ChatProxy';
import type { ChatMessageVO } from '#game/model/chat/vo/ChatMessageVO';
import { isSameId } from '#game/utils/isSameId';

export class HandleChatMessageReceivedCommand extends SimpleCommand<ChatMessageVO> {
  execute({ body: message }: Notification<ChatMessageVO>): void {
    const chat = this.facade.retrieveProxy(ChatProxy);
    // The same message can arrive twice, for instance in the history and over the socket; a second
    // copy must not be shown or counted again.
    if (chat.getMessages().some(({ id }) => isSameId(id, message.id))) return;
    // The flag is true while the chat screen is not shown, which marks the message as unseen.
    chat.pushMessage(message, !isScreenShown(MediatorNames.LOBBY_CHAT_SCREEN));
    this.sendNotification(LobbySceneNotifications.ChatScreen.SHOW_MESSAGE, chat.createMessageView(message));
    // Read after the push, so the badge includes this message.
    setBadge(OverlayScreenType.CHAT, chat.unseenMessageCount);
  }
}
