/*
 * Disconnects both sockets that the socket provider proxy holds, the chat socket first and then
 * the game socket.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { SocketProviderProxy } from '#game/model/network/socket/SocketProviderProxy';

export class DisconnectAllSocketConnectionsCommand extends SimpleCommand {
  execute(): void {
    const { chatSocket, gameSocket } = this.facade.retrieveProxy(SocketProviderProxy);
    chatSocket.disconnect();
    gameSocket.disconnect();
  }
}
