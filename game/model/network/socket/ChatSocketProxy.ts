import { ProxyNames } from '#game/constants/ProxyNames';
import { AbstractSocketProxy } from './AbstractSocketProxy';

/** Carries the team chat. */
export class ChatSocketProxy extends AbstractSocketProxy {
  static readonly NAME = ProxyNames.CHAT_SOCKET;

  constructor() {
    super(ChatSocketProxy.NAME, '/chat-service');
  }
}
