import { MultipleViewAction } from './MultipleViewAction';

/** Plays its children all at once and completes with the last of them. */
export class SimultaneousViewAction extends MultipleViewAction {
  private completed = 0;

  protected override startAnimation(): void {
    this.completed = 0;
    if (this.actions.length === 0) this.onAnimationComplete();
    else for (const action of [...this.actions]) action.play(() => this.onChildComplete());
  }

  protected override stopAnimation(): void {
    for (const action of this.actions) action.stop();
  }

  private onChildComplete(): void {
    this.completed++;
    if (this.completed === this.actions.length) this.onAnimationComplete();
  }
}
