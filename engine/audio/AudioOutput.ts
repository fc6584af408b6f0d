import type { AudioClip } from './AudioClip';

export interface Voice {
  setVolume(volume: number): void;
  stop(): void;
}

/** The loudspeaker. It gives no voice for a sound that cannot be heard now. */
export interface AudioOutput {
  /** Told of every sound that has been loaded, so that it can be ready when it is wanted. */
  prepare(clip: AudioClip): void;
  start(clip: AudioClip, loop: boolean, volume: number): Voice | undefined;
}
