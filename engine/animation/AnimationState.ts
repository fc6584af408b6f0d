import { clamp } from '../math/scalar';
import type { Clip, ClipEvent, WrapMode } from './Clip';

/** Frame times add up with rounding errors; a time this close to a mark has reached it. */
const EPSILON = 1e-6;

/** How far one component has come in one of its clips. Speed and wrap mode may change while it plays. */
export class AnimationState<C extends Clip = Clip> {
  speed: number;
  wrapMode: WrapMode;
  /** After how many laps a repeating wrap mode finishes. */
  repeatCount = Number.POSITIVE_INFINITY;
  /** Clip seconds played, over all laps. */
  private played = 0;
  /** Events up to here have been passed. */
  private passed = 0;

  constructor(readonly clip: C) {
    this.speed = clip.speed;
    this.wrapMode = clip.wrapMode;
  }

  get name(): string {
    return this.clip.name;
  }

  get duration(): number {
    return this.clip.duration;
  }

  /** The place in the clip, in seconds. */
  get time(): number {
    const lap = this.lapAt(this.played);
    const offset = this.played - lap * this.duration;
    return this.runsBackward(lap) ? this.duration - offset : offset;
  }

  get isOver(): boolean {
    return this.played >= this.end;
  }

  /** Jumps to a time since the start. The events before it are left out; those on it are still to come. */
  seek(seconds: number): void {
    this.played = clamp(seconds, 0, this.end);
    this.passed = this.played - EPSILON;
  }

  /** Moves on and returns the events passed. Of the laps that one long frame jumps over, a single one counts. */
  advance(seconds: number): ClipEvent[] {
    this.played += Math.max(seconds * this.speed, 0);
    if (this.played > this.end - EPSILON) this.played = this.end;
    const [from, to] = [this.passed, this.played + EPSILON];
    this.passed = to;
    if (this.clip.events.length === 0) return [];
    const [first, last] = [this.lapAt(Math.max(from, 0)), this.lapAt(to)];
    const laps = new Set([first, Math.max(last - 1, first), last]);
    return [...laps].flatMap((lap) => this.eventsOfLap(lap, from, to));
  }

  private get lapCount(): number {
    return this.wrapMode === 'loop' || this.wrapMode === 'pingPong' ? this.repeatCount : 1;
  }

  private get end(): number {
    return Number.isFinite(this.lapCount) ? this.lapCount * this.duration : Number.POSITIVE_INFINITY;
  }

  private lapAt(played: number): number {
    return this.duration > 0 ? Math.min(Math.floor(played / this.duration), this.lapCount - 1) : 0;
  }

  private runsBackward(lap: number): boolean {
    return this.wrapMode === 'reverse' || (this.wrapMode === 'pingPong' && lap % 2 === 1);
  }

  private eventsOfLap(lap: number, from: number, to: number): ClipEvent[] {
    const backward = this.runsBackward(lap);
    return (backward ? [...this.clip.events].reverse() : this.clip.events).filter(({ frame }) => {
      const offset = backward ? this.duration - frame : frame;
      // The turning point was the end of the lap before.
      if (this.wrapMode === 'pingPong' && lap > 0 && offset === 0) return false;
      const due = lap * this.duration + offset;
      return due > from && due <= to;
    });
  }
}
