import type { Clock, Timer } from '../core/Clock';
import type { AudioClip } from './AudioClip';
import type { AudioOutput, Voice } from './AudioOutput';

interface Sound {
  readonly id: number;
  readonly clip: AudioClip;
  readonly loop: boolean;
  readonly volume: number;
}

interface Playing extends Sound {
  volume: number;
  readonly voice: Voice | undefined;
  readonly end: Timer | undefined;
  onEnd?: () => void;
}

/** The sounds that play, by id. They end by the clock, so nothing that waits for one depends on a loudspeaker. */
export class AudioPlayer {
  private readonly sounds = new Map<number, Playing>();
  private lastId = 0;

  constructor(
    private readonly clock: Clock,
    private readonly output: AudioOutput | undefined,
  ) {}

  get playing(): Sound[] {
    return [...this.sounds.values()];
  }

  play(clip: AudioClip, loop = false, volume = 1): number {
    const id = ++this.lastId;
    const end = loop ? undefined : this.clock.after(clip.duration * 1000, () => this.finish(id));
    this.sounds.set(id, { id, clip, loop, volume, end, voice: this.output?.start(clip, loop, volume) });
    return id;
  }

  /** 0 for a sound that is over. */
  getVolume(id: number): number {
    return this.sounds.get(id)?.volume ?? 0;
  }

  /** May lie above 1. */
  setVolume(id: number, volume: number): void {
    const sound = this.sounds.get(id);
    if (!sound) return;
    sound.volume = volume;
    sound.voice?.setVolume(volume);
  }

  /** Called when the sound has played to its end, not when it is stopped. */
  setFinishCallback(id: number, callback: () => void): void {
    const sound = this.sounds.get(id);
    if (sound) sound.onEnd = callback;
  }

  stop(id: number): void {
    const sound = this.sounds.get(id);
    this.sounds.delete(id);
    sound?.end?.cancel();
    sound?.voice?.stop();
  }

  /** The voice is left to run out by itself: it may have begun a moment after the clock did. */
  private finish(id: number): void {
    const sound = this.sounds.get(id);
    this.sounds.delete(id);
    sound?.onEnd?.();
  }
}
