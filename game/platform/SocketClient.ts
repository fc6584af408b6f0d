export interface SocketOptions {
  readonly path: string;
  /** Sent in the handshake. */
  readonly auth: object;
  readonly timeout: number;
  readonly reconnectionAttempts: number;
}

export interface SocketListener {
  /** The first connection, and every reconnection. */
  onConnect(): void;
  /** An attempt has failed or the connection is lost. Without `willRetry` the client has given up for good. */
  onFailure(willRetry: boolean): void;
}

export interface SocketConnection {
  /** The server's name for this connection, while it stands. */
  readonly id: string | undefined;
  on<Payload>(event: string, handler: (payload: Payload) => void): void;
  /** Takes off every handler of the event. */
  off(event: string): void;
  /** What is emitted while the connection is down goes out when it is back. */
  emit(event: string, payload: unknown): void;
  /** Nothing is reported from here on. */
  close(): void;
}

export interface SocketClient {
  open(address: string, options: SocketOptions, listener: SocketListener): SocketConnection;
}
