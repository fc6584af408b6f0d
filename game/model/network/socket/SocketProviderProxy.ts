/*
 * Looks up the two socket proxies through the facade at each access, so it holds no connection of
 * its own.
 */
import { ModelProxy } from '#engine/framework/ModelProxy';
import { ProxyNames } from '#game/constants/ProxyNames';
import { ChatSocketProxy } from './ChatSocketProxy';
import { GameSocketProxy } from './GameSocketProxy';

export class SocketProviderProxy extends ModelProxy {
  static readonly NAME = ProxyNames.SOCKET_PROVIDER;

  constructor() {
    super(SocketProviderProxy.NAME);
  }

  get gameSocket(): GameSocketProxy {
    return this.facade.retrieveProxy(GameSocketProxy);
  }

  get chatSocket(): ChatSocketProxy {
    return this.facade.retrieveProxy(ChatSocketProxy);
  }

  /**
   * `revive` itself skips a socket that has not given up, so calling this repeatedly does no harm.
   */
  reviveSockets(): void {
    this.gameSocket.revive();
    this.chatSocket.revive();
  }
}
