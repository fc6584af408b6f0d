/*
 * Sends the text typed in the lobby chat, and clears the edit box only after ChatProxy reports
 * that the message was sent. UserInputCommand decides whether the click is handled at all.
 */
import type { Notification } from '#engine/framework/Notification';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { ChatProxy } from '#game/model/chat/ChatProxy';
import type { LobbyChatSendMessageVO } from '#game/model/chat/vo/LobbyChatSendMessageVO';
import { sendRequest } from '#game/model/network/requests';
import { TeamProxy } from '#game/model/team/TeamProxy';

export class HandleLobbyChatSendMessageClickedCommand extends UserInputCommand<LobbyChatSendMessageVO> {
  protected handledExecute({ body: { text, isSpecial } }: Notification<LobbyChatSendMessageVO>): void {
    // A text that could not leave stays in the box, for another try.
    if (!this.facade.retrieveProxy(ChatProxy).sendChatMessage(text, isSpecial)) return;
    // A captain's special message goes out twice: in the chat and as a request of its own. From
    // anyone else it stays a chat message.
    if (isSpecial && this.facade.retrieveProxy(TeamProxy).isPlayerCaptain()) {
      sendRequest(RequestType.SEND_CAPTAIN_MESSAGE, { text });
    }
    this.sendNotification(LobbySceneNotifications.ChatScreen.CLEAR_EDITBOX);
  }
}
