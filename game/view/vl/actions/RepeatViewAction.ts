/*
 * Each completion of the inner action leads back to the counter.
 */
import { ViewAction } from './ViewAction';

/** Plays one action a number of times in a row. */
export class RepeatViewAction extends ViewAction {
  private runs = 0;

  constructor(
    private readonly action: ViewAction,
    private readonly count: number,
  ) {
    super();
  }

  protected override startAnimation(): void {
    this.runs = 0;
    this.next();
  }

  protected override stopAnimation(): void {
    this.action.stop();
  }

  private next(): void {
    if (!this.isPlaying()) return;
    // With a count of 2, the checks 0 < 2 and 1 < 2 play it, and 2 < 2 completes.
    if (this.runs++ < this.count) this.action.play(() => this.next());
    else this.onAnimationComplete();
  }
}
