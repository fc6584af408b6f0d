/*
 * Imitates peer links without a network: each link enters itself in a shared list, and its place
 * there is the address that its signals carry. The initiator describes an offer, the test hands it
 * to the other link, and the answer carried back connects both.
 */
import { engine } from '#engine/core/Engine';
import type { PeerClient, PeerConnection, PeerListener, PeerOptions } from '#game/platform/PeerClient';

const LATENCY = 30;

/** Peer links on the game's clock. Two of them connect once an offer and its answer have been carried across. */
export class FakePeers implements PeerClient {
  readonly links: FakePeerLink[] = [];

  open(options: PeerOptions, listener: PeerListener): FakePeerLink {
    return new FakePeerLink(this.links, options, listener);
  }
}

export class FakePeerLink implements PeerConnection {
  connected = false;
  isDestroyed = false;
  private other: FakePeerLink | undefined;

  constructor(
    private readonly links: FakePeerLink[],
    readonly options: PeerOptions,
    private readonly listener: PeerListener,
  ) {
    links.push(this);
    if (options.initiator) this.describe('offer');
  }

  /**
   * An offer is refused by a link that already has a partner, an answer by one that its sender
   * didn't answer.
   */
  signal(signal: unknown): void {
    const { type, link } = signal as { type: string; link: number };
    const sender = this.links[link];
    // A browser, too, gives up a link that is given a signal of another.
    if (type === 'offer' ? this.other : sender.other !== this) {
      this.fail();
      return;
    }
    this.other = sender;
    if (type === 'offer') this.describe('answer');
    else if (!this.other.isDestroyed) for (const side of [this, this.other]) side.connect();
  }

  send(text: string): void {
    const { other } = this;
    if (!this.connected || !other) throw new Error('The link is not connected');
    other.later(() => other.listener.onData(text));
  }

  /**
   * The other side gets no callback; it only finds itself unconnected after the latency.
   */
  destroy(): void {
    const { other } = this;
    this.isDestroyed = true;
    this.connected = false;
    other?.later(() => Object.assign(other, { connected: false }));
  }

  fail(): void {
    this.later(() => this.listener.onError(new Error('The link has failed')));
  }

  private describe(type: string): void {
    this.later(() => this.listener.onSignal({ type, link: this.links.indexOf(this) }));
  }

  private connect(): void {
    this.connected = true;
    this.later(() => this.listener.onConnect());
  }

  /**
   * Whether the link is destroyed is checked on arrival, so reports already under way are dropped
   * too.
   */
  private later(report: () => void): void {
    engine.clock.after(LATENCY, () => this.isDestroyed || report());
  }
}
