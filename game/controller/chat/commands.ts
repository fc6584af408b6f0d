/*
 * Maps the chat's notifications to their commands: history loaded, history failed, error reported
 * and message received.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { ChatNotifications } from '#game/constants/chat/ChatNotifications';
import { HandleChatErrorMessageCommand } from './HandleChatErrorMessageCommand';
import { HandleChatMessageReceivedCommand } from './HandleChatMessageReceivedCommand';
import { HandleGetChatMessagesCommand } from './HandleGetChatMessagesCommand';
import { HandleGetChatMessagesFailureCommand } from './HandleGetChatMessagesFailureCommand';

/**
 * The first two entries are the two outcomes of one fetch and set the error flag in opposite ways.
 * The third just logs, so an error message does not mark the chat as failed.
 */
export const chatCommands: CommandList = [
  [ChatNotifications.HANDLE_GET_CHAT_MESSAGES_RESPONSE, HandleGetChatMessagesCommand],
  [ChatNotifications.HANDLE_GET_CHAT_MESSAGES_FAILURE, HandleGetChatMessagesFailureCommand],
  [ChatNotifications.HANDLE_CHAT_ERROR_MESSAGE, HandleChatErrorMessageCommand],
  [ChatNotifications.HANDLE_CHAT_MESSAGE_RECEIVED, HandleChatMessageReceivedCommand],
];
