import type { Component } from './Component';
import { shielded } from './faults';

const MAX_SETTLE_PASSES = 32;

/** The enabled components that want something of a frame, each set in the order of their enabling. */
class Scheduler {
  readonly starting = new Set<Component>();
  readonly updating = new Set<Component>();
  readonly repeating = new Set<Component>();
  readonly lateUpdating = new Set<Component>();
  readonly unsettled = new Set<Component>();

  remove(component: Component): void {
    for (const phase of [this.starting, this.updating, this.repeating, this.lateUpdating]) phase.delete(component);
    this.unsettled.delete(component);
  }

  runFrame(seconds: number): void {
    this.runStarts();
    this.runPhase(this.updating, (component) => component.update?.(seconds));
    this.runPhase(this.repeating, (component) => component.runRepeats(seconds));
    // What appeared during the updates is started and laid out before it is first drawn.
    this.runStarts();
    this.runPhase(this.lateUpdating, (component) => component.lateUpdate?.(seconds));
    this.settle();
  }

  /** One layout may unsettle another, around or inside it. Sizes that feed each other for ever are cut short. */
  private settle(): void {
    for (let pass = 0; this.unsettled.size > 0 && pass < MAX_SETTLE_PASSES; pass++) {
      this.runPhase(this.unsettled, (component) => {
        this.unsettled.delete(component);
        component.settle?.();
      });
    }
  }

  private runStarts(): void {
    for (const component of this.starting) {
      this.starting.delete(component);
      shielded(() => component.runStart());
    }
  }

  /** Works on a copy: a component that is enabled anew during the phase must not get the frame's time twice. */
  private runPhase(phase: Set<Component>, run: (component: Component) => void): void {
    if (phase.size === 0) return;
    for (const component of [...phase]) if (phase.has(component)) shielded(() => run(component));
  }
}

export const scheduler = new Scheduler();
