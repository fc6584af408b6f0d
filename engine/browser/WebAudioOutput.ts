import { AudioClip } from '../audio/AudioClip';
import type { AudioOutput, Voice } from '../audio/AudioOutput';

/** Seconds over which a change of volume is smoothed, so that it makes no click. */
const SMOOTHING = 0.01;

/** In milliseconds: for how long sounds are made at a time, and how long the game then has the page to itself. */
const WORK = 3;
const REST = 16;

/** Sounds through Web Audio. A browser keeps it silent until the first touch, and it rests while the page is hidden. */
export class WebAudioOutput implements AudioOutput {
  private readonly buffers = new WeakMap<AudioClip, AudioBuffer>();
  /** The loaded sounds whose samples are not all made yet. */
  private readonly unfinished = new Map<AudioClip, ReturnType<AudioClip['render']>>();
  private nextWork: ReturnType<typeof setTimeout> | undefined;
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

  /** Making a sound takes a phone up to half a second, for which no goal must stand still. */
  prepare(clip: AudioClip): void {
    this.unfinished.set(clip, clip.render());
    this.nextWork ??= setTimeout(() => this.makeSome(), REST);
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

  private makeSome(): void {
    const end = performance.now() + WORK;
    for (const clip of this.unfinished.keys()) if (!this.make(clip, end)) break;
    this.nextWork = this.unfinished.size > 0 ? setTimeout(() => this.makeSome(), REST) : undefined;
  }

  /** One that is wanted before it is finished is finished at once. */
  private bufferOf(clip: AudioClip): AudioBuffer | undefined {
    return this.buffers.get(clip) ?? this.make(clip, Number.POSITIVE_INFINITY);
  }

  /** Works on the sound until that time at most. Gives nothing while it is unfinished. */
  private make(clip: AudioClip, end: number): AudioBuffer | undefined {
    const work = this.unfinished.get(clip) ?? clip.render();
    let step = work.next();
    while (!step.done && performance.now() < end) step = work.next();
    if (!step.done) return undefined;
    this.unfinished.delete(clip);
    const samples = step.value;
    const buffer = new AudioBuffer({ length: samples.length, sampleRate: AudioClip.SAMPLE_RATE });
    buffer.getChannelData(0).set(samples);
    this.buffers.set(clip, buffer);
    return buffer;
  }
}
