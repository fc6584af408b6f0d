/*
 * Plays the server's side of the game's sockets in memory. `open` keeps each socket and schedules
 * its greeting on the engine's clock; after that the test drives the listener and the event
 * handlers by hand, and reads what the game sent from `emitted`.
 */
import { engine } from '#engine/core/Engine';
import { EventHandlers } from '#game/platform/EventHandlers';
import type { SocketClient, SocketConnection, SocketListener, SocketOptions } from '#game/platform/SocketClient';

/** A connection whose server is the test. */
class FakeSocket extends EventHandlers implements SocketConnection {
  readonly emitted: [event: string, payload: unknown][] = [];
  isClosed = false;

  constructor(
    readonly id: string,
    readonly address: string,
    readonly options: SocketOptions,
    private readonly listener: SocketListener,
  ) {
    super();
  }

  /** Connects, or connects again. */
  accept(): void {
    if (!this.isClosed) this.listener.onConnect();
  }

  /** An attempt fails or the connection is lost, and the client tries on. */
  fail(): void {
    if (!this.isClosed) this.listener.onFailure(true);
  }

  /**
   * Reports that no retry will follow, but leaves `isClosed` alone, so a later `accept` still gets
   * through.
   */
  giveUp(): void {
    if (!this.isClosed) this.listener.onFailure(false);
  }

  push(event: string, payload?: unknown): void {
    if (!this.isClosed) this.dispatch(event, payload);
  }

  emit(event: string, payload: unknown): void {
    this.emitted.push([event, payload]);
  }

  close(): void {
    this.isClosed = true;
  }
}

export class FakeSockets implements SocketClient {
  readonly opened: FakeSocket[] = [];
  /** What happens to a new connection as soon as the clock moves. */
  greeting: 'accept' | 'fail' | 'nothing' = 'accept';

  get game(): FakeSocket {
    return this.last('/contest-service');
  }

  get chat(): FakeSocket {
    return this.last('/chat-service');
  }

  open(address: string, options: SocketOptions, listener: SocketListener): FakeSocket {
    const socket = new FakeSocket(`socket-${this.opened.length + 1}`, address, options, listener);
    this.opened.push(socket);
    const { greeting } = this;
    // Even a delay of 0 lets `open` return the socket before its listener is called. The greeting
    // was read above, so changing it later affects later sockets.
    if (greeting !== 'nothing') engine.clock.after(0, () => socket[greeting]());
    return socket;
  }

  private last(path: string): FakeSocket {
    const socket = this.opened.findLast(({ options }) => options.path === path);
    if (!socket) throw new Error(`No socket was opened on ${path}`);
    return socket;
  }
}
