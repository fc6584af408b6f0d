import { ModelProxy } from '#engine/framework/ModelProxy';
import { ProxyNames } from '#game/constants/ProxyNames';
import type { ModelAction } from './ModelAction';
import { SequenceModelAction } from './SequenceModelAction';

/** Runs scenarios and lists them, oldest first, until they end. Names may repeat; an unnamed one cannot be found. */
export class ModelActionsProxy extends ModelProxy {
  static readonly NAME = ProxyNames.MODEL_ACTIONS;

  private readonly _actions: ModelAction[] = [];

  constructor() {
    super(ModelActionsProxy.NAME);
  }

  /** The action is listed before it runs, so its own first steps can continue or stop it. */
  runAction(action: ModelAction): void {
    this._actions.push(action);
    action.setCallback(() => this.onActionCompleted(action));
    action.run();
  }

  getAction(name: string | undefined): ModelAction | undefined {
    return name ? this._actions.find((action) => action.getActionName() === name) : undefined;
  }

  hasAction(name: string | undefined): boolean {
    return this.getAction(name) !== undefined;
  }

  getAllActions(): readonly ModelAction[] {
    return this._actions;
  }

  /** Stops the oldest scenario of that name, with its blocks and spinner. The caller undoes whatever else it has begun. */
  removeAction(name: string | undefined): void {
    const action = this.getAction(name);
    if (action) this.stop(action);
  }

  stopAll(): void {
    for (const action of [...this._actions]) this.stop(action);
  }

  /** A scenario of that name that waits at one of its steps, unlike one whose step is just being carried out. */
  findWaiting(name: string): SequenceModelAction | undefined {
    return this._actions
      .filter((action) => action instanceof SequenceModelAction)
      .find((scenario) => scenario.getActionName() === name && scenario.isRunning());
  }

  /** Forgets without stopping: the actions run on, but can no longer be reached by name. */
  cleanAll(): void {
    this._actions.length = 0;
  }

  private stop(action: ModelAction): void {
    this.onActionCompleted(action);
    if (action instanceof SequenceModelAction) action.stopScenario();
  }

  private onActionCompleted(action: ModelAction): void {
    const index = this._actions.indexOf(action);
    if (index >= 0) this._actions.splice(index, 1);
  }
}
