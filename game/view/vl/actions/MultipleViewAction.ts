import { ViewAction } from './ViewAction';

/** Base of the composites. It keeps the very list that it is given. */
export abstract class MultipleViewAction extends ViewAction {
  constructor(readonly actions: ViewAction[] = []) {
    super();
  }

  addAction(action: ViewAction): void {
    this.actions.push(action);
  }

  removeActions(): void {
    this.stop();
    this.actions.length = 0;
  }
}
