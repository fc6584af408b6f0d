/*
 * Collects child actions in order and makes itself their parent; how they run is left to
 * subclasses.
 */
import { ModelAction } from './ModelAction';

export class MultipleModelAction extends ModelAction {
  protected readonly actions: ModelAction[] = [];

  constructor(actions: readonly ModelAction[] = []) {
    super();
    // Needs `super()` first, which lets the `actions` field be created.
    this.addActions(actions);
  }

  addAction(action: ModelAction): void {
    action.setParent(this);
    this.actions.push(action);
  }

  addActions(actions: readonly ModelAction[]): void {
    for (const action of actions) this.addAction(action);
  }
}
