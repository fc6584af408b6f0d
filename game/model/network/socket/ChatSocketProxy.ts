import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { ProxyNames } from '#game/constants/ProxyNames';
import { AbstractSocketProxy } from './AbstractSocketProxy';

/** Carries the team chat. */
export class ChatSocketProxy extends AbstractSocketProxy {
  static readonly NAME = ProxyNames.CHAT_SOCKET;

  constructor() {
    super(ChatSocketProxy.NAME, '/chat-service');
  }

  /** The game goes on, and the chat screen says that it is unavailable. */
  protected override onGivenUp(): void {
    this.sendNotification(LobbySceneNotifications.ChatScreen.UPDATE_CHAT);
  }
}
