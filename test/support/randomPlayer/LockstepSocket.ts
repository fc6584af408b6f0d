/*
 * Wraps a real Socket.IO connection so that events cross it only while `exchange` runs. `emit`
 * fills an outbox and the connection fills an inbox; `exchange` connects if need be, sends the
 * one, waits until the back-end has pushed a marker back, and then dispatches the other. Waiting
 * for the wire takes real time, while retries are timed by the game's clock. Each failure goes
 * through `fail`, which drops the connection before it tells the listener.
 */
import { setImmediate } from 'node:timers/promises';
import { io, type Socket } from 'socket.io-client';
import { engine } from '#engine/core/Engine';
import { EventHandlers } from '#game/platform/EventHandlers';
import type { SocketConnection, SocketListener, SocketOptions } from '#game/platform/SocketClient';
import type { Backend } from '#server/Backend';
import type { Audience } from '#server/world/Pushes';

/** Pushed behind the real events: once it is here, so are they. */
const MARKER = 'lockstepMarker';
const RETRY_DELAY = 2000;
/** In real milliseconds, for what the back-end should do at once. */
const PATIENCE = 30_000;

type Message = [event: string, payload: unknown];

/** A real connection whose events wait for `exchange`, and whose attempts to reconnect follow the game's clock. */
export class LockstepSocket extends EventHandlers implements SocketConnection {
  isClosed = false;
  private socket: Socket | undefined;
  /**
   * True from the start, so the first exchange makes the first attempt.
   */
  private isAttemptDue = true;
  private failures = 0;
  private expectsPush = false;
  private readonly outbox: Message[] = [];
  private readonly inbox: Message[] = [];

  constructor(
    private readonly backend: Backend,
    private readonly address: string,
    private readonly options: SocketOptions,
    private readonly listener: SocketListener,
    private readonly isNetworkDown: () => boolean,
  ) {
    super();
  }

  get id(): string | undefined {
    return this.socket?.id;
  }

  get hasTraffic(): boolean {
    // Without a connection only a due attempt counts. Messages in the outbox wait until one
    // succeeds.
    return this.socket ? this.expectsPush || this.outbox.length > 0 : this.isAttemptDue;
  }

  emit(event: string, payload: unknown): void {
    this.outbox.push([event, payload]);
  }

  close(): void {
    this.isClosed = true;
    this.hangUp();
  }

  /** The back-end has pushed something, perhaps to this socket. */
  expect(audience: Audience): void {
    // A push to 'everyone' concerns the sockets that are not for chat, one with a `chatRoom` only
    // those that are. Once set, it stays until the next exchange.
    this.expectsPush ||= this.isChat === (typeof audience === 'object' && 'chatRoom' in audience);
  }

  /** As when the network fails under it. */
  lose(): void {
    if (this.socket) this.fail(true);
  }

  async exchange(): Promise<void> {
    if (!this.socket) await this.connect();
    const { socket, backend } = this;
    if (!socket) return;
    // Counted before anything is sent: with 5 events on the books and 2 in the outbox, the
    // back-end must come to 7.
    const received = backend.socketEvents.length + this.outbox.length;
    for (const message of this.outbox.splice(0)) socket.emit(...message);
    await reached(socket, () => backend.socketEvents.length >= received);
    const userId = String(Reflect.get(this.options.auth, 'userId'));
    backend.push(MARKER, null, this.isChat ? { chatRoom: [userId] } : 'everyone');
    // Cleared only after the marker's push, which may itself have raised it.
    this.expectsPush = false;
    await reached(socket, () => this.inbox.some(([event]) => event === MARKER));
    // A handler may close the socket halfway, and the rest is then dropped.
    for (const message of this.inbox.splice(0)) if (!this.isClosed) this.dispatch(...message);
    // If a handler has hung up already, there is no socket here and no second failure is told.
    if (this.socket?.disconnected) this.fail(false);
  }

  private get isChat(): boolean {
    return this.options.path.includes('chat');
  }

  private async connect(): Promise<void> {
    this.isAttemptDue = false;
    if (this.isClosed) return;
    // With 3 attempts allowed, the first two failures promise a retry and the third gives up.
    if (this.isNetworkDown()) return this.fail(++this.failures < this.options.reconnectionAttempts);
    const socket = io(this.address, {
      ...this.options,
      // The game's own would run out in real time on a busy machine.
      timeout: PATIENCE,
      transports: ['websocket'],
      forceNew: true,
      reconnection: false,
    });
    socket.onAny((event, payload) => this.inbox.push([event, payload]));
    // Settles on an error as well, so a refused connection goes on to `fail` below instead of
    // hanging.
    await new Promise<unknown>((settle) => socket.on('connect', () => settle(true)).on('connect_error', settle));
    this.socket = socket;
    this.failures = 0;
    // `close` may have been called during the wait, when there was no socket yet to hang up.
    if (this.isClosed) this.hangUp();
    else if (socket.connected) this.listener.onConnect();
    else this.fail(false);
  }

  private fail(willRetry: boolean): void {
    this.hangUp();
    if (willRetry) {
      engine.clock.after(RETRY_DELAY, () => {
        this.isAttemptDue = true;
      });
    }
    this.listener.onFailure(willRetry);
  }

  private hangUp(): void {
    // Listeners go first, so nothing late lands in the inbox. The outbox is kept for the next
    // connection.
    this.socket?.offAny().close();
    this.socket = undefined;
    this.inbox.length = 0;
  }
}

async function reached(socket: Socket, condition: () => boolean): Promise<void> {
  const end = performance.now() + PATIENCE;
  // A lost connection ends the wait without an error; the caller looks at the socket afterwards.
  while (socket.connected && !condition()) {
    if (performance.now() > end) throw new Error(`The socket never came to: ${condition}`);
    await setImmediate();
  }
}
