/*
 * Binds the three notifications of the news screen to their commands: a tap on a message, a redraw
 * from NewsProxy, and the moment the news has been seen. The last one clears the badge that the
 * redraw sets.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { HandleLobbyNewsScreenMessageClickedCommand } from './HandleLobbyNewsScreenMessageClickedCommand';
import { LobbyNewsScreenUpdateCommand } from './LobbyNewsScreenUpdateCommand';
import { NewsMessagesMarkSeenCommand } from './NewsMessagesMarkSeenCommand';

export const lobbyNewsCommands: CommandList = [
  [LobbySceneNotifications.NewsScreen.MESSAGE_CLICKED, HandleLobbyNewsScreenMessageClickedCommand],
  [LobbySceneNotifications.NewsScreen.UPDATE, LobbyNewsScreenUpdateCommand],
  [LobbySceneNotifications.NewsScreen.NEWS_SEEN, NewsMessagesMarkSeenCommand],
];
