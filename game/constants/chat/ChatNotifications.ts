/*
 * Names the chat's notifications and declares what three of them carry. The history comes as an
 * array of messages, a newly received one as a single message of the same type.
 */
import type { ChatMessageVO } from '#game/model/chat/vo/ChatMessageVO';

export const ChatNotifications = {
  HANDLE_GET_CHAT_MESSAGES_RESPONSE: 'handleGetChatMessagesResponse',
  HANDLE_GET_CHAT_MESSAGES_FAILURE: 'handleGetChatMessagesFailure',
  HANDLE_CHAT_ERROR_MESSAGE: 'handleChatErrorMessage',
  HANDLE_CHAT_MESSAGE_RECEIVED: 'handleChatMessageReceived',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [ChatNotifications.HANDLE_GET_CHAT_MESSAGES_RESPONSE]: ChatMessageVO[];
    /**
     * Left `unknown`, so a listener must narrow the body before using it.
     */
    [ChatNotifications.HANDLE_CHAT_ERROR_MESSAGE]: unknown;
    [ChatNotifications.HANDLE_CHAT_MESSAGE_RECEIVED]: ChatMessageVO;
  }
}
