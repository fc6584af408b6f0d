/*
 * A sequence passes its own `continue` to this step while it is current, which completes it.
 */
import { ViewAction } from './ViewAction';

/** Calls back, then waits for `continue`. */
export class PauseScenarioViewAction extends ViewAction {
  constructor(private readonly callback?: () => void) {
    super();
  }

  override continue(): void {
    this.onAnimationComplete();
  }

  protected override startAnimation(): void {
    this.callback?.();
  }
}
