import { facade } from '#engine/framework/Facade';
import { ProxyNames } from '#game/constants/ProxyNames';
import {
  AbstractSocketContainerProxy,
  type SocketHandlers,
} from '#game/model/network/socket/AbstractSocketContainerProxy';
import { standIn } from '#test/support/standIn';

/** Joins the team's room, and sends each news event on as the notification "heard". */
class Listener extends AbstractSocketContainerProxy {
  protected get connection() {
    return this.sockets.gameSocket;
  }

  protected get socketHandlers(): SocketHandlers {
    return { serverNewsAdded: this.forward<string>('heard') };
  }

  protected override joinSocketRoom(): void {
    this.connection.joinRoom('joinRoom', { teamId: 'mine' });
  }
}

/** Puts one plain listener in the place of the game's own socket containers. */
export function registerListener(): void {
  facade.registerProxy(new Listener(ProxyNames.CONTEST));
  for (const name of [ProxyNames.TEAM, ProxyNames.PENALTY_GAME, ProxyNames.CHAT]) standIn(name, { initSocket() {} });
}
