/*
 * Runs a callback as a step, which completes once the callback returns.
 */
import { ViewAction } from './ViewAction';

export class MakeCallbackViewAction extends ViewAction {
  constructor(private readonly callback: () => void) {
    super();
  }

  protected override startAnimation(): void {
    this.callback();
    this.onAnimationComplete();
  }
}
