/*
 * Lets the proxies that listen on a newly connected socket set themselves up on it. The
 * notification's body is the socket's name, which is looked up in a fixed table, and the proxies
 * found there are initialised one after another.
 */
import type { NamedClass } from '#engine/framework/Facade';
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ProxyNames } from '#game/constants/ProxyNames';
import { ChatProxy } from '#game/model/chat/ChatProxy';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import type { AbstractSocketContainerProxy } from '#game/model/network/socket/AbstractSocketContainerProxy';
import { PenaltyGameProxy } from '#game/model/penalty/PenaltyGameProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';

/** Who listens on which socket, in the order in which they join. */
const CONTAINERS: Readonly<Record<string, readonly NamedClass<AbstractSocketContainerProxy>[]>> = {
  [ProxyNames.GAME_SOCKET]: [ContestProxy, TeamProxy, PenaltyGameProxy],
  [ProxyNames.CHAT_SOCKET]: [ChatProxy],
};

export class HandleSocketConnectedCommand extends SimpleCommand<string> {
  execute({ body: socketName }: Notification<string>): void {
    // The name must be a key of the table, as any other gives undefined, which cannot be looped
    // over. CHAT_SOCKET, for example, initialises ChatProxy alone.
    for (const container of CONTAINERS[socketName]) this.facade.retrieveProxy(container).initSocket();
  }
}
