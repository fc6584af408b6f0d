import { Component } from '../core/Component';
import { Emitter, type Handler } from '../core/Emitter';
import { engine } from '../core/Engine';
import { shielded } from '../core/faults';
import { AnimationState } from './AnimationState';
import type { Clip, ClipEvent } from './Clip';

/** Puts whatever a clip moves into its pose at a time. */
export type Sampler = (seconds: number) => void;

/** A component of this shape hears the events of the clips that play on its node. */
export interface ClipEventReceiver {
  onAnimationEvent(...names: string[]): void;
}

export type ClipPlayerEvent = typeof ClipPlayer.FINISHED | typeof ClipPlayer.FRAME_EVENT;

interface Run<C extends Clip> {
  readonly state: AnimationState<C>;
  readonly sample: Sampler;
}

/** Plays one of its clips at a time. While its node is hidden the clip holds, and goes on when it is shown. */
export abstract class ClipPlayer<C extends Clip = Clip> extends Component {
  /** A clip that does not repeat has reached its end; comes with its state. Stopping is not finishing. */
  static readonly FINISHED = 'finished';
  /** The clip has passed one of its events; comes with the event's names. */
  static readonly FRAME_EVENT = 'frameEvent';

  clips: readonly C[] = [];
  playOnLoad = false;

  private chosenDefault: C | undefined;
  private readonly states = new Map<C, AnimationState<C>>();
  private readonly listeners = new Emitter();
  private run: Run<C> | undefined;
  /** Clock time from which the run counts; set until its first frame, of which it has seen only a part. */
  private resumedAt: number | undefined;

  /** Finds what the clip moves; called each time it is played. */
  protected abstract bind(clip: C): Sampler;

  /** The first clip, unless another is set. */
  get defaultClip(): C | undefined {
    return this.chosenDefault ?? this.clips[0];
  }
  set defaultClip(clip: C | undefined) {
    this.chosenDefault = clip;
  }

  /** The state of the clip that plays. */
  get currentState(): AnimationState<C> | undefined {
    return this.run?.state;
  }

  /** Takes the place of a clip of the same name. */
  addClip(clip: C): void {
    this.clips = [...this.clips.filter((other) => other?.name !== clip.name), clip];
  }

  /** Without a name, here and below, the default clip is meant. */
  getClip(name?: string): C | undefined {
    if (!name) return this.defaultClip;
    // A clip that failed to load leaves a gap in the list.
    return [...this.clips, this.chosenDefault].find((clip) => clip?.name === name);
  }

  getState(name?: string): AnimationState<C> | undefined {
    const clip = this.getClip(name);
    if (clip && !this.states.has(clip)) this.states.set(clip, new AnimationState(clip));
    return clip && this.states.get(clip);
  }

  /** Without a name: whether any clip plays. */
  isPlaying(name?: string): boolean {
    return this.run !== undefined && (!name || this.run.state.name === name);
  }

  /** Stops the clip before it and shows the first pose at once. Events begin with the next frame. */
  play(name?: string, startSeconds = 0): AnimationState<C> | undefined {
    const state = this.getState(name);
    if (!state) {
      console.warn(`"${this.node.name}" has no clip "${name ?? 'default'}"`);
      return undefined;
    }
    this.run = { state, sample: this.bind(state.clip) };
    this.resumedAt = engine.clock.now();
    this.setCurrentTime(startSeconds);
    return state;
  }

  /** Leaves everything where it is. With a name, only that clip is stopped. */
  stop(name?: string): void {
    if (!name || this.run?.state.name === name) this.run = undefined;
  }

  /** Makes the running clip jump. */
  setCurrentTime(seconds: number): void {
    this.run?.state.seek(seconds);
    this.run?.sample(this.run.state.time);
  }

  /** Shows a clip's pose at a time without playing it; `Infinity` gives its last. */
  pose(name: string | undefined, seconds: number): void {
    const clip = this.getClip(name);
    if (clip) this.bind(clip)(Math.min(seconds, clip.duration));
  }

  on(type: ClipPlayerEvent, handler: Handler, owner?: object): void {
    this.listeners.on(type, handler, owner);
  }

  once(type: ClipPlayerEvent, handler: Handler, owner?: object): void {
    this.listeners.once(type, handler, owner);
  }

  off(type: ClipPlayerEvent, handler?: Handler, owner?: object): void {
    this.listeners.off(type, handler, owner);
  }

  override update(seconds: number): void {
    const { run, resumedAt } = this;
    if (!run) return;
    this.resumedAt = undefined;
    const events = run.state.advance(resumedAt === undefined ? seconds : (engine.clock.now() - resumedAt) / 1000);
    run.sample(run.state.time);
    // Whoever hears an event may stop the clip or play another.
    for (const event of events) if (this.run === run) this.deliver(event);
    if (this.run !== run || !run.state.isOver) return;
    this.run = undefined;
    this.listeners.emit(ClipPlayer.FINISHED, run.state);
  }

  protected override onLoad(): void {
    if (this.playOnLoad && !this.run) this.play();
  }

  protected override onEnable(): void {
    this.resumedAt = engine.clock.now();
  }

  protected override onDestroy(): void {
    this.stop();
    this.listeners.clear();
  }

  private deliver({ params }: ClipEvent): void {
    for (const component of this.node.components as readonly Partial<ClipEventReceiver>[]) {
      shielded(() => component.onAnimationEvent?.(...params));
    }
    shielded(() => this.listeners.emit(ClipPlayer.FRAME_EVENT, ...params));
  }
}
