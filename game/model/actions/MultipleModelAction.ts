import { ModelAction } from './ModelAction';

export class MultipleModelAction extends ModelAction {
  protected readonly actions: ModelAction[];

  constructor(actions: readonly ModelAction[] = []) {
    super();
    this.actions = [...actions];
  }

  addAction(action: ModelAction): void {
    this.actions.push(action);
  }

  addActions(actions: readonly ModelAction[]): void {
    this.actions.push(...actions);
  }
}
