import type { ManagerOptions, Socket } from 'socket.io-client';
import { EventHandlers } from '../EventHandlers';
import type { SocketConnection, SocketListener, SocketOptions } from '../SocketClient';

type Options = SocketOptions & Partial<ManagerOptions>;

/** The library is fetched with the first connection, so that the first screen does not wait for it. */
export class SocketIoConnection extends EventHandlers implements SocketConnection {
  private socket: Socket | undefined;
  private readonly unsent: [event: string, payload: unknown][] = [];

  constructor(
    address: string,
    options: Options,
    /** Dropped on closing. */
    private listener: SocketListener | undefined,
  ) {
    super();
    this.open(address, options).catch((error) => {
      console.error(error);
      this.listener?.onFailure(false);
    });
  }

  get id(): string | undefined {
    return this.socket?.id;
  }

  emit(event: string, payload: unknown): void {
    if (this.socket) this.socket.emit(event, payload);
    else this.unsent.push([event, payload]);
  }

  close(): void {
    this.listener = undefined;
    this.socket?.close();
  }

  private async open(address: string, options: Options): Promise<void> {
    const { io } = await import('socket.io-client');
    if (!this.listener) return;
    const socket = io(address, { ...options, transports: ['websocket'], forceNew: true });
    this.socket = socket;
    // A socket that the server has refused or sent away is no longer active, and does not try again.
    const reportFailure = () => this.listener?.onFailure(socket.active);
    socket.on('connect', () => this.listener?.onConnect());
    socket.on('connect_error', reportFailure).on('disconnect', reportFailure);
    socket.io.on('reconnect_failed', () => this.listener?.onFailure(false));
    socket.onAny((event, payload) => this.listener && this.dispatch(event, payload));
    for (const [event, payload] of this.unsent.splice(0)) socket.emit(event, payload);
  }
}
