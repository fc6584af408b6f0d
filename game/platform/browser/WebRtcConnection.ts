/*
 * Links two players through a WebRTC data channel. The initiator's offer leaves through
 * `onSignal`; the other side takes it in by `signal` and sends its answer back the same way, with
 * ICE candidates travelling alongside. Texts can flow once the channel opens. A failed set-up step
 * ends in `onError`, and dropping the listener silences every report.
 */
import type { PeerConnection, PeerListener, PeerOptions } from '../PeerClient';

type Signal = RTCSessionDescriptionInit | { type: 'candidate'; candidate: RTCIceCandidateInit };

/** The browser's peer connection with one data channel, which both sides declare beforehand. */
export class WebRtcConnection implements PeerConnection {
  private readonly peer: RTCPeerConnection;
  private readonly channel: RTCDataChannel;
  private listener: PeerListener | undefined;

  constructor({ initiator, iceServers }: PeerOptions, listener: PeerListener) {
    this.listener = listener;
    this.peer = new RTCPeerConnection({ iceServers: [...iceServers] });
    // Both sides must declare the same id, since a negotiated channel is not announced to the
    // other side.
    this.channel = this.peer.createDataChannel('game', { negotiated: true, id: 0 });
    this.channel.onopen = () => this.listener?.onConnect();
    this.channel.onmessage = ({ data }) => this.listener?.onData(String(data));
    this.peer.onicecandidate = ({ candidate }) => {
      // A null candidate only marks the end of gathering and is not passed on.
      if (candidate) this.listener?.onSignal({ type: 'candidate', candidate: candidate.toJSON() } satisfies Signal);
    };
    this.peer.onconnectionstatechange = () => {
      if (this.peer.connectionState === 'failed') this.listener?.onError(new Error('The connection has failed'));
    };
    // The channel has to exist by now, or the offer would contain no data section to connect.
    if (initiator) this.watch(this.describe(this.peer.createOffer()));
  }

  get connected(): boolean {
    return this.channel.readyState === 'open';
  }

  /** The browser checks what it is given: a malformed signal ends as an error. */
  signal(signal: unknown): void {
    this.watch(this.accept(signal as Signal));
  }

  send(text: string): void {
    this.channel.send(text);
  }

  destroy(): void {
    // Cleared before closing, so a set-up step that the close makes fail reports nothing.
    this.listener = undefined;
    this.peer.close();
  }

  private async accept(signal: Signal): Promise<void> {
    if (signal.type === 'candidate') return this.peer.addIceCandidate(signal.candidate);
    await this.peer.setRemoteDescription(signal);
    if (signal.type === 'offer') await this.describe(this.peer.createAnswer());
  }

  private async describe(pending: Promise<RTCSessionDescriptionInit>): Promise<void> {
    const { type, sdp } = await pending;
    await this.peer.setLocalDescription({ type, sdp });
    this.listener?.onSignal({ type, sdp } satisfies Signal);
  }

  private watch(work: Promise<void>): void {
    work.catch((error) => this.listener?.onError(error));
  }
}
