import { MultipleModelAction } from './MultipleModelAction';

/**
 * Runs all its children at once, then waits for as many continues as it has children (for one, when it has none).
 * Whether the children themselves complete does not count.
 */
export class WaitForMultipleModelAction extends MultipleModelAction {
  private completedActions = 0;

  override execute(): void {
    for (const action of this.actions) action.run();
  }

  override cancel(): void {
    for (const action of this.actions) action.cancel();
  }

  override continue(): void {
    this.completedActions++;
    if (this.completedActions >= this.actions.length) this.makeCompleteCallback();
  }
}
