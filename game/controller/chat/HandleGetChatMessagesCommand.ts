/*
 * Replaces the stored chat with a fetched history and clears the error flag that a failed fetch
 * sets.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ChatProxy } from '#game/model/chat/ChatProxy';
import type { ChatMessageVO } from '#game/model/chat/vo/ChatMessageVO';

export class HandleGetChatMessagesCommand extends SimpleCommand<ChatMessageVO[]> {
  execute({ body: history }: Notification<ChatMessageVO[]>): void {
    const chat = this.facade.retrieveProxy(ChatProxy);
    chat.setHasErrors(false);
    chat.setMessages(history);
    // Comes after setMessages so that the count is based on the new history.
    chat.updateUnseenMessageCount();
  }
}
