import { TweenViewAction } from '#game/view/vl/actions/TweenViewAction';
import { TweenViewActionVO } from '#game/view/vl/actions/TweenViewActionVO';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { AbstractPenaltyGameFadingViewLogic } from './AbstractPenaltyGameFadingViewLogic';

/** The bar that runs out with the time to choose. */
export class PenaltyGameTimerUIViewLogic extends AbstractPenaltyGameFadingViewLogic {
  private readonly bar = this.viewData.require('Timer');
  private readonly fullWidth = this.bar.width;
  private countdown: ViewAction | undefined;

  reinitTimer(): void {
    this.countdown?.stop();
    this.bar.width = this.fullWidth;
  }

  startTimer(duration: number): void {
    this.countdown?.stop();
    this.countdown = new TweenViewAction(new TweenViewActionVO(this.bar, { width: 0 }, duration));
    this.countdown.play();
  }
}
