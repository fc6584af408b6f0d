import { ViewAction } from './ViewAction';

/** Plays the inner action only if the predicate holds when the step begins. A stop does not reach that action. */
export class CheckCallbackViewAction extends ViewAction {
  constructor(
    private readonly action: ViewAction,
    private readonly predicate: () => boolean,
  ) {
    super();
  }

  protected override startAnimation(): void {
    if (this.predicate()) this.action.play(() => this.onAnimationComplete());
    else this.onAnimationComplete();
  }
}
