import type { Component } from './Component';

/** The enabled components that want something of a frame, each set in the order of their enabling. */
export class Scheduler {
  readonly starting = new Set<Component>();
  readonly updating = new Set<Component>();
  readonly repeating = new Set<Component>();
  readonly lateUpdating = new Set<Component>();

  remove(component: Component): void {
    for (const phase of [this.starting, this.updating, this.repeating, this.lateUpdating]) phase.delete(component);
  }

  runFrame(seconds: number): void {
    this.runStarts();
    this.runPhase(this.updating, (component) => component.update?.(seconds));
    this.runPhase(this.repeating, (component) => component.runRepeats(seconds));
    // What appeared during the updates is started and laid out before it is first drawn.
    this.runStarts();
    this.runPhase(this.lateUpdating, (component) => component.lateUpdate?.(seconds));
  }

  private runStarts(): void {
    for (const component of this.starting) {
      this.starting.delete(component);
      component.runStart();
    }
  }

  /** Works on a copy: a component that is enabled anew during the phase must not get the frame's time twice. */
  private runPhase(phase: Set<Component>, run: (component: Component) => void): void {
    if (phase.size === 0) return;
    for (const component of [...phase]) if (phase.has(component)) run(component);
  }
}

export const scheduler = new Scheduler();
