import { ViewAction } from './ViewAction';

/** Completes at once: a placeholder in lists that are built per item. */
export class EmptyViewAction extends ViewAction {
  protected override startAnimation(): void {
    this.onAnimationComplete();
  }
}
