import { AudioClip } from '../audio/AudioClip';
import type { AudioOutput, Voice } from '../audio/AudioOutput';

/** Seconds over which a change of volume is smoothed, so that it makes no click. */
const SMOOTHING = 0.01;

/** Sounds through Web Audio. A browser keeps it silent until the first touch, and it rests while the page is hidden. */
export class WebAudioOutput implements AudioOutput {
  private readonly buffers = new WeakMap<AudioClip, AudioBuffer>();
  private graph: { context: AudioContext; limiter: AudioNode } | undefined;
  private unlocked = false;

  constructor() {
    for (const gesture of ['pointerdown', 'pointerup', 'keydown']) {
      window.addEventListener(gesture, () => this.unlock(), { capture: true });
    }
    document.addEventListener('visibilitychange', () => {
      if (document.hidden) this.graph?.context.suspend();
      else if (this.unlocked) this.unlock();
    });
  }

  start(clip: AudioClip, loop: boolean, volume: number): Voice | undefined {
    // A loop can wait for the loudspeaker; short sounds would pile up and all ring out at once.
    if (!loop && (!this.unlocked || document.hidden)) return undefined;
    const { context, limiter } = this.open();
    const source = new AudioBufferSourceNode(context, { buffer: this.bufferOf(clip), loop });
    const amplifier = new GainNode(context, { gain: volume });
    source.connect(amplifier).connect(limiter);
    source.onended = () => amplifier.disconnect();
    source.start();
    const setVolume = (value: number) => amplifier.gain.setTargetAtTime(value, context.currentTime, SMOOTHING);
    const stop = () => {
      setVolume(0);
      source.stop(context.currentTime + 5 * SMOOTHING);
    };
    return { setVolume, stop };
  }

  private unlock(): void {
    this.unlocked = true;
    const { context } = this.open();
    if (context.state !== 'running') context.resume().catch(() => {});
  }

  /** The limiter keeps volumes above 1, and many sounds at once, from crackling. */
  private open(): { context: AudioContext; limiter: AudioNode } {
    if (!this.graph) {
      const context = new AudioContext();
      const limiter = new DynamicsCompressorNode(context, { threshold: -6, knee: 6, ratio: 12 });
      limiter.connect(context.destination);
      this.graph = { context, limiter };
    }
    return this.graph;
  }

  private bufferOf(clip: AudioClip): AudioBuffer {
    let buffer = this.buffers.get(clip);
    if (!buffer) {
      const samples = clip.render();
      buffer = new AudioBuffer({ length: samples.length, sampleRate: AudioClip.SAMPLE_RATE });
      buffer.getChannelData(0).set(samples);
      this.buffers.set(clip, buffer);
    }
    return buffer;
  }
}
