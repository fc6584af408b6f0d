import { FetchHttpClient } from '#game/platform/browser/FetchHttpClient';
import { SocketIoConnection } from '#game/platform/browser/SocketIoConnection';
import type { HttpCall, HttpClient, HttpListener } from '#game/platform/HttpClient';
import type { SocketClient, SocketConnection, SocketListener, SocketOptions } from '#game/platform/SocketClient';

/** Socket.IO waits on real timers, which no test can skip. */
const QUICK_RECONNECTION = { reconnectionDelay: 10, reconnectionDelayMax: 20 };

/** The game's own adapters, watched so that a test can tell when something is under way. */
export class RealNetwork implements HttpClient, SocketClient {
  private readonly http = new FetchHttpClient();
  /** The real time at which each answer or connection began to be waited for. */
  private readonly waits = new Map<object, number>();
  private readonly listeners = new Map<string, SocketListener>();
  private readonly closers: (() => void)[] = [];

  /** For how many real milliseconds the latest wait has lasted; undefined while the network is quiet. */
  get waitingFor(): number | undefined {
    return this.waits.size > 0 ? performance.now() - Math.max(...this.waits.values()) : undefined;
  }

  send(call: HttpCall, listener: HttpListener): () => void {
    this.waits.set(call, performance.now());
    const abort = this.http.send(call, {
      onAnswer: (text) => this.waits.delete(call) && listener.onAnswer(text),
      onError: () => this.waits.delete(call) && listener.onError(),
    });
    return this.closer(call, abort);
  }

  open(address: string, options: SocketOptions, listener: SocketListener): SocketConnection {
    this.waits.set(options, performance.now());
    this.listeners.set(options.path, listener);
    const watcher: SocketListener = {
      onConnect: () => {
        this.waits.delete(options);
        listener.onConnect();
      },
      onFailure: (willRetry) => {
        if (willRetry) this.waits.set(options, performance.now());
        else this.waits.delete(options);
        listener.onFailure(willRetry);
      },
    };
    const connection = new SocketIoConnection(address, { ...options, ...QUICK_RECONNECTION }, watcher);
    connection.close = this.closer(options, connection.close.bind(connection));
    return connection;
  }

  /** Tells the game that its socket on that path has failed, without the wait for real attempts. */
  reportFailure(path: string, willRetry: boolean): void {
    this.listeners.get(path)?.onFailure(willRetry);
  }

  /** As when the application is killed: nothing that was under way reaches the next game. */
  close(): void {
    for (const close of this.closers.splice(0)) close();
  }

  private closer(wait: object, close: () => void): () => void {
    const closer = () => {
      this.waits.delete(wait);
      close();
    };
    this.closers.push(closer);
    return closer;
  }
}
