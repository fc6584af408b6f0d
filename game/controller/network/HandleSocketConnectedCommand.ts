import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ProxyNames } from '#game/constants/ProxyNames';
import type { AbstractSocketContainerProxy } from '#game/model/network/socket/AbstractSocketContainerProxy';

/** Who listens on which socket, in the order in which they join. */
const CONTAINERS: Readonly<Record<string, readonly string[]>> = {
  [ProxyNames.GAME_SOCKET]: [ProxyNames.CONTEST, ProxyNames.TEAM, ProxyNames.PENALTY_GAME],
  [ProxyNames.CHAT_SOCKET]: [ProxyNames.CHAT],
};

export class HandleSocketConnectedCommand extends SimpleCommand<string> {
  execute({ body: socketName }: Notification<string>): void {
    for (const name of CONTAINERS[socketName]) this.facade.findProxy<AbstractSocketContainerProxy>(name)?.initSocket();
  }
}
