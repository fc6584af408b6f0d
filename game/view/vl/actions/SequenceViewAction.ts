import { MultipleViewAction } from './MultipleViewAction';
import type { ViewAction } from './ViewAction';

/** Plays its children one after the other. */
export class SequenceViewAction extends MultipleViewAction {
  /** None while stopped. */
  private index: number | undefined;

  override continue(): void {
    this.current?.continue();
  }

  protected override startAnimation(): void {
    this.playFrom(0);
  }

  protected override stopAnimation(): void {
    this.current?.stop();
    this.index = undefined;
  }

  private get current(): ViewAction | undefined {
    return this.index === undefined ? undefined : this.actions[this.index];
  }

  private playFrom(index: number): void {
    this.index = index;
    const child = this.current;
    if (!child) this.onAnimationComplete();
    // A child that completes late, after a stop, is no longer the current one.
    else child.play(() => this.index === index && this.playFrom(index + 1));
  }
}
