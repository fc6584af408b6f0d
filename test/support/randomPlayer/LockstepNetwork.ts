import { engine } from '#engine/core/Engine';
import type { HttpCall, HttpClient, HttpListener } from '#game/platform/HttpClient';
import type { SocketClient, SocketListener, SocketOptions } from '#game/platform/SocketClient';
import type { Backend } from '#server/Backend';
import type { Random } from '#server/world/Random';
import { LockstepSocket } from './LockstepSocket';

export const MISHAPS = ['refused', 'garbled', 'dropped', 'answer lost', 'slow', 'silent'] as const;
type Mishap = (typeof MISHAPS)[number];

const REFUSAL = JSON.stringify({ service: { code: -1, errorDescription: 'Refused on order' } });

/**
 * Real HTTP and Socket.IO to the back-end, but on the game's clock: traffic moves only inside `exchange`, and arrives
 * after a seeded delay. So a game goes the same way each time, and a minute's time-out costs no real time.
 */
export class LockstepNetwork implements HttpClient, SocketClient {
  /** What befalls the next requests, one entry each. */
  readonly mishaps: Mishap[] = [];
  /** The paths of all requests, in order. */
  readonly asked: string[] = [];
  /** Gives for each answer how much later than usual it comes. */
  lateness = () => 0;
  /** The paths whose answers are held back, with those that have come. */
  private readonly held = new Map<string, (() => void)[]>();
  /** Until this time on the game's clock nothing gets through. */
  private downUntil = 0;
  private readonly calls: (() => Promise<void>)[] = [];
  private sockets: LockstepSocket[] = [];

  constructor(
    private readonly backend: Backend,
    private readonly random: Random,
  ) {
    const push = backend.sockets.push.bind(backend.sockets);
    backend.sockets.push = (...event) => {
      for (const socket of this.sockets) socket.expect(event[0]);
      push(...event);
    };
  }

  /** Whether all is well from now on, but for requests that have met their mishap already. */
  get isSound(): boolean {
    return this.mishaps.length === 0 && !this.isDown;
  }

  cutOff(milliseconds: number): void {
    this.downUntil = engine.clock.now() + milliseconds;
    for (const socket of this.sockets) socket.lose();
  }

  /** Holds all answers of that path back until `release`. */
  holdBack(path: string): void {
    this.held.set(path, []);
  }

  release(): void {
    const answers = [...this.held.values()].flat();
    this.held.clear();
    for (const deliver of answers) deliver();
  }

  mend(): void {
    this.lateness = () => 0;
    this.release();
    this.mishaps.length = 0;
    this.downUntil = 0;
  }

  send(call: HttpCall, listener: HttpListener): () => void {
    const mishap = this.isDown ? 'dropped' : this.mishaps.shift();
    const delay = mishap === 'slow' ? this.random.between(1000, 25_000) : this.random.between(0, 150);
    let isOpen = mishap !== 'silent';
    const { pathname } = new URL(call.url);
    this.asked.push(pathname);
    this.calls.push(async () => {
      const text = await answer(call, mishap);
      const deliver = () => isOpen && (text === undefined ? listener.onError() : listener.onAnswer(text));
      const held = [...this.held].find(([path]) => pathname.endsWith(path))?.[1];
      if (held) held.push(deliver);
      else engine.clock.after(delay + this.lateness(), deliver);
    });
    return () => {
      isOpen = false;
    };
  }

  open(address: string, options: SocketOptions, listener: SocketListener): LockstepSocket {
    const socket = new LockstepSocket(this.backend, address, options, listener, () => this.isDown);
    this.sockets.push(socket);
    return socket;
  }

  /** Carries what the game has sent to the back-end, one thing after another, and brings what the back-end has pushed. */
  async exchange(): Promise<void> {
    for (const call of this.calls.splice(0)) await call();
    this.sockets = this.sockets.filter(({ isClosed }) => !isClosed);
    for (const socket of [...this.sockets]) if (socket.hasTraffic) await socket.exchange();
  }

  close(): void {
    for (const socket of this.sockets) socket.close();
  }

  private get isDown(): boolean {
    return engine.clock.now() < this.downUntil;
  }
}

/** None for a network error. */
async function answer({ url, ...init }: HttpCall, mishap: Mishap | undefined): Promise<string | undefined> {
  if (mishap === 'refused') return REFUSAL;
  if (mishap === 'garbled') return '<h1>502 Bad Gateway</h1>';
  if (mishap === 'dropped') return undefined;
  const text = await (await fetch(url, init)).text();
  return mishap === 'answer lost' ? undefined : text;
}
