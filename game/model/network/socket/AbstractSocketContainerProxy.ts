import { ModelProxy } from '#engine/framework/ModelProxy';
import type { BodyOf } from '#engine/framework/Notification';
import type { SocketConnection } from '#game/platform/SocketClient';
import type { ServerEvents } from '../wire/socket';
import type { AbstractSocketProxy } from './AbstractSocketProxy';
import { SocketProviderProxy } from './SocketProviderProxy';

export type SocketHandlers = { readonly [Event in keyof ServerEvents]?: (payload: ServerEvents[Event]) => void };

/** Base of the proxies that listen on a socket. An event belongs to one of them only. */
export abstract class AbstractSocketContainerProxy extends ModelProxy {
  /** Runs at every connection and reconnection, and leaves each event with exactly one listener. */
  initSocket(): void {
    const { socket } = this.connection;
    if (!socket) return;
    this.removeSocketListeners(socket);
    this.registerSocketEvents(socket);
    this.joinSocketRoom();
  }

  /** One of `sockets`. */
  protected abstract get connection(): AbstractSocketProxy;

  protected abstract get socketHandlers(): SocketHandlers;

  protected get sockets(): SocketProviderProxy {
    return this.facade.retrieveProxy(SocketProviderProxy);
  }

  protected joinSocketRoom(): void {}

  /** The handler of an event whose payload is sent on as the body of a notification. */
  protected forward<Name extends string>(notification: Name): (payload: BodyOf<Name>) => void {
    return (payload) => this.sendNotification<string>(notification, payload);
  }

  /** As `forward`, for whatever matches and teams must not miss: all but runs, emojis and who is online. */
  protected forwardAndCount<Name extends string>(notification: Name): (payload: BodyOf<Name>) => void {
    const forward = this.forward(notification);
    return (payload) => {
      this.connection.eventCount++;
      forward(payload);
    };
  }

  private removeSocketListeners(socket: SocketConnection): void {
    for (const event of Object.keys(this.socketHandlers)) socket.off(event);
  }

  private registerSocketEvents(socket: SocketConnection): void {
    for (const [event, handler] of Object.entries(this.socketHandlers)) socket.on<never>(event, handler);
  }
}
