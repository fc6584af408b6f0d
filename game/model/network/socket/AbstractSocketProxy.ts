import { ModelProxy } from '#engine/framework/ModelProxy';
import { SocketNotifications } from '#game/constants/network/SocketNotifications';
import { SocketStatus } from '#game/constants/network/SocketStatus';
import { UserProxy } from '#game/model/user/UserProxy';
import { EnvironmentConfig } from '#game/platform/EnvironmentConfig';
import { platform } from '#game/platform/Platform';
import type { SocketConnection } from '#game/platform/SocketClient';
import { NetworkConfigFactory } from '../NetworkConfigFactory';

/** One long-lived connection to the back-end, with the rooms to join again after a reconnection. */
export abstract class AbstractSocketProxy extends ModelProxy {
  static readonly CONNECTION_TIMEOUT = 5000;
  static readonly CONNECTION_ATTEMPTS = 3;

  /** Rises with every event that makes matches or teams which are being fetched out of date. */
  eventCount = 0;

  private connection: SocketConnection | undefined;
  private currentStatus = SocketStatus.UNINITIALIZED;
  private hasGivenUp = false;
  private hasLink = false;
  private readonly rooms = new Map<string, object>();
  /** The calls of `connect` that have no outcome yet. */
  private waiting: { resolve(): void; reject(error: Error): void }[] = [];

  constructor(
    name: string,
    private readonly path: string,
  ) {
    super(name);
  }

  get socket(): SocketConnection | undefined {
    return this.connection;
  }

  /** It stays `CONNECTED` while the client tries to get a lost connection back. */
  get status(): SocketStatus {
    return this.currentStatus;
  }

  /** Whether what is emitted now leaves at once. */
  get isLinkUp(): boolean {
    return this.hasLink;
  }

  /** Rejects at the first failure, although the client may try on and connect after all. */
  connect(): Promise<void> {
    const outcome = new Promise<void>((resolve, reject) => this.waiting.push({ resolve, reject }));
    const user = this.facade.retrieveProxy(UserProxy);
    this.hasGivenUp = false;
    this.hasLink = false;
    this.connection?.close();
    this.connection = platform.sockets.open(
      NetworkConfigFactory.getEnvironmentIP(EnvironmentConfig.currentEnvironment),
      {
        path: this.path,
        auth: { userId: user.getUserId(), sessionId: user.getSessionId() },
        timeout: AbstractSocketProxy.CONNECTION_TIMEOUT,
        reconnectionAttempts: AbstractSocketProxy.CONNECTION_ATTEMPTS,
      },
      { onConnect: () => this.handleConnect(), onFailure: (willRetry) => this.handleFailure(willRetry) },
    );
    return outcome;
  }

  /** Gives a connection that has used up its attempts new ones. */
  revive(): void {
    // Nobody waits for the outcome: a failure ends in `onGivenUp` again.
    if (this.hasGivenUp) this.connect().catch(() => {});
  }

  /** A `connect` under way is abandoned, not rejected: the load that waited for it must not go on beside a reload. */
  disconnect(): void {
    if (this.connection) this.currentStatus = SocketStatus.CLOSED;
    this.connection?.close();
    this.connection = undefined;
    this.hasGivenUp = false;
    this.hasLink = false;
    this.waiting = [];
    this.rooms.clear();
  }

  override onRemove(): void {
    this.disconnect();
  }

  emit(event: string, data: unknown): void {
    this.connection?.emit(event, data);
  }

  /** @param remember joins again after every reconnection; a later payload of the event replaces this one */
  joinRoom(event: string, payload: object, remember = false): void {
    this.emitJoin('joining', event, payload);
    if (remember) this.rooms.set(event, payload);
  }

  protected onGivenUp(): void {}

  private handleConnect(): void {
    console.log(`Socket connected; ${this.connection?.id}`);
    this.currentStatus = SocketStatus.CONNECTED;
    this.hasLink = true;
    for (const { resolve } of this.waiting.splice(0)) resolve();
    this.sendNotification(SocketNotifications.SOCKET_CONNECTED, this.proxyName);
    for (const [event, payload] of this.rooms) this.emitJoin('rejoining', event, payload);
  }

  private handleFailure(willRetry: boolean): void {
    this.hasLink = false;
    if (willRetry && this.waiting.length === 0) return;
    this.currentStatus = SocketStatus.ERROR;
    for (const { reject } of this.waiting.splice(0)) reject(new Error(`${this.proxyName} could not connect`));
    this.hasGivenUp = !willRetry;
    if (this.hasGivenUp) this.onGivenUp();
  }

  private emitJoin(verb: string, event: string, payload: object): void {
    try {
      console.log(`[${this.proxyName}] ${verb} room... Event: ${event}; Payload: ${JSON.stringify(payload)}`);
      this.emit(event, payload);
    } catch (error) {
      console.error(error);
    }
  }
}
