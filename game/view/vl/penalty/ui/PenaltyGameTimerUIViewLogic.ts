/*
 * Shrinks a bar to nothing over a given time. It is display only: no event is raised when the bar
 * is empty, so the time limit itself must be kept elsewhere.
 */
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { tweenTo } from '#game/view/vl/actions/viewSteps';
import { AbstractPenaltyGameFadingViewLogic } from './AbstractPenaltyGameFadingViewLogic';

/** The bar that runs out with the time to choose. */
export class PenaltyGameTimerUIViewLogic extends AbstractPenaltyGameFadingViewLogic {
  private readonly bar = this.viewData.require('Timer');
  /**
   * Read at construction, before any countdown has narrowed the bar.
   */
  private readonly fullWidth = this.bar.width;
  private countdown: ViewAction | undefined;

  reinitTimer(): void {
    this.countdown?.stop();
    this.bar.width = this.fullWidth;
  }

  /**
   * Starts from the bar's present width; call reinitTimer first for a full one.
   */
  startTimer(duration: number): void {
    this.countdown?.stop();
    this.countdown = tweenTo(this.bar, { width: 0 }, duration);
    this.countdown.play();
  }
}
