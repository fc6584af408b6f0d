import { Change } from './changes';
import type { Node } from './Node';
import { scheduler } from './Scheduler';

export type ComponentClass<T extends Component = Component> = (new () => T) & {
  /** Paths that are loaded with any prefab that has such a component. */
  readonly dependencies?: readonly string[];
};
/** For lookups, which also take an abstract base. */
export type ComponentType<T extends Component = Component> = abstract new () => T;

interface Repeat {
  readonly seconds: number;
  waited: number;
}

/**
 * Behaviour or looks attached to a node. The hooks, in order: `onLoad` once, when the node first is active in the
 * hierarchy; `onEnable`; `start` once, before the first update; `update` and `lateUpdate` every frame; `onDisable`;
 * `onDestroy`, if it had loaded.
 */
export abstract class Component {
  /** Set right after construction, before any setting is written. */
  readonly node!: Node;

  private _enabled = true;
  private _isValid = true;
  private loaded = false;
  private started = false;
  private running = false;
  private repeats: Map<() => void, Repeat> | undefined;

  protected onLoad?(): void;
  protected onEnable?(): void;
  protected start?(): void;
  /** @param seconds since the last frame */
  update?(seconds: number): void;
  lateUpdate?(seconds: number): void;
  /** Once before the frame's picture, however often `requestSettle` was called. */
  settle?(): void;
  protected onDisable?(): void;
  protected onDestroy?(): void;

  get enabled(): boolean {
    return this._enabled;
  }
  set enabled(value: boolean) {
    if (value === this._enabled) return;
    this._enabled = value;
    this.node.invalidate(Change.COMPONENTS);
    this.refreshEnabled();
  }

  get enabledInHierarchy(): boolean {
    return this._enabled && this._isValid && this.node.activeInHierarchy;
  }

  get isValid(): boolean {
    return this._isValid;
  }

  /** Calls back every so many seconds (0: every frame) while the component is enabled, with it as `this`. */
  schedule(callback: () => void, seconds = 0): void {
    this.repeats ??= new Map();
    this.repeats.set(callback, { seconds, waited: 0 });
    if (this.running) scheduler.repeating.add(this);
  }

  unschedule(callback: () => void): void {
    this.repeats?.delete(callback);
    if (!this.repeats?.size) scheduler.repeating.delete(this);
  }

  /** For components that draw: asks for a new picture of the node. */
  protected redraw(): void {
    this.node.invalidate(Change.LOOK);
  }

  protected requestSettle(): void {
    if (this.running) scheduler.unsettled.add(this);
  }

  // What follows is called by the node and the scheduler only.

  load(): void {
    if (this.loaded || !this._isValid || !this.node.activeInHierarchy) return;
    this.loaded = true;
    this.onLoad?.();
  }

  refreshEnabled(): void {
    const running = this.loaded && this.enabledInHierarchy;
    if (running === this.running) return;
    this.running = running;
    if (running) {
      if (this.start && !this.started) scheduler.starting.add(this);
      if (this.update) scheduler.updating.add(this);
      if (this.lateUpdate) scheduler.lateUpdating.add(this);
      if (this.repeats?.size) scheduler.repeating.add(this);
      this.onEnable?.();
    } else {
      scheduler.remove(this);
      this.onDisable?.();
    }
  }

  runStart(): void {
    this.started = true;
    this.start?.();
  }

  runRepeats(seconds: number): void {
    for (const [callback, repeat] of [...(this.repeats ?? [])]) {
      repeat.waited += seconds;
      if (repeat.waited < repeat.seconds || !this.running || !this.repeats?.has(callback)) continue;
      // The remainder keeps the beat; beats missed in a long frame are not made up for.
      repeat.waited = repeat.seconds > 0 ? repeat.waited % repeat.seconds : 0;
      callback.call(this);
    }
  }

  dispose(): void {
    if (!this._isValid) return;
    this._isValid = false;
    this.refreshEnabled();
    if (this.loaded) this.onDestroy?.();
  }
}
