export interface IceServer {
  readonly urls: string;
  readonly username?: string;
  readonly credential?: string;
}

export interface PeerOptions {
  /** The side that makes the first move. */
  readonly initiator: boolean;
  readonly iceServers: readonly IceServer[];
}

export interface PeerListener {
  /** A set-up message that has to reach the other side's `signal`, by some other way. */
  onSignal(signal: unknown): void;
  onConnect(): void;
  onData(text: string): void;
  /** A link that is merely closed from the other side reports nothing. */
  onError(error: unknown): void;
}

/** A direct link to another player, which carries texts reliably and in order. */
export interface PeerConnection {
  readonly connected: boolean;
  signal(signal: unknown): void;
  /** Throws unless it is connected. */
  send(text: string): void;
  /** Nothing is reported from here on. */
  destroy(): void;
}

export interface PeerClient {
  open(options: PeerOptions, listener: PeerListener): PeerConnection;
}
