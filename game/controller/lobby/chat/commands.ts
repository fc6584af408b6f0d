/*
 * Binds the chat screen's notifications to their commands: a click on send, a refresh of the whole
 * chat, and the marking of messages as seen.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { ChatMessagesMarkSeenCommand } from './ChatMessagesMarkSeenCommand';
import { HandleLobbyChatSendMessageClickedCommand } from './HandleLobbyChatSendMessageClickedCommand';
import { LobbyUpdateChatCommand } from './LobbyUpdateChatCommand';

/**
 * UpdateLobbyContentCommand relies on the UPDATE_CHAT entry to refresh the chat with the other
 * screens.
 */
export const lobbyChatCommands: CommandList = [
  [LobbySceneNotifications.ChatScreen.MESSAGE_SEND_CLICKED, HandleLobbyChatSendMessageClickedCommand],
  [LobbySceneNotifications.ChatScreen.UPDATE_CHAT, LobbyUpdateChatCommand],
  [LobbySceneNotifications.ChatScreen.MESSAGES_SEEN, ChatMessagesMarkSeenCommand],
];
