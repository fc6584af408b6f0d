import type { AudioClip } from './AudioClip';

export interface Voice {
  setVolume(volume: number): void;
  stop(): void;
}

/** The loudspeaker. It gives no voice for a sound that cannot be heard now. */
export interface AudioOutput {
  start(clip: AudioClip, loop: boolean, volume: number): Voice | undefined;
}
