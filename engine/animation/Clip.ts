import { Asset } from '../assets/Asset';

/** "once" and "reverse" finish; "loop" and "pingPong" run until stopped. */
export type WrapMode = 'once' | 'reverse' | 'loop' | 'pingPong';

export interface ClipEvent {
  /** Seconds from the clip's start. */
  readonly frame: number;
  /** The first is the event's name. */
  readonly params: readonly string[];
}

export interface ClipSettings {
  readonly speed?: number;
  readonly wrapMode?: WrapMode;
  readonly events?: readonly (readonly [seconds: number, ...names: string[]])[];
}

/** What all kinds of clip share: a name, a length, and events on the way. */
export abstract class Clip extends Asset {
  readonly speed: number;
  readonly wrapMode: WrapMode;
  /** In the order of their times. */
  readonly events: readonly ClipEvent[];
  /** Seconds at speed 1. */
  readonly duration: number;

  constructor(
    readonly name: string,
    duration: number,
    { speed = 1, wrapMode = 'once', events = [] }: ClipSettings = {},
  ) {
    super();
    this.speed = speed;
    this.wrapMode = wrapMode;
    this.events = events.map(([frame, ...params]) => ({ frame, params })).sort((a, b) => a.frame - b.frame);
    // Flows wait for events, so none may lie beyond the end.
    this.duration = Math.max(duration, this.events.at(-1)?.frame ?? 0);
  }
}
