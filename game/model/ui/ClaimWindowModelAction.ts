import { ModelAction } from '../actions/ModelAction';
import { ModelActionsProxy } from '../actions/ModelActionsProxy';
import { UIProxy } from './UIProxy';

/** The first step of a window's scenario. It ends that scenario if an earlier one of its name still has the window. */
export class ClaimWindowModelAction extends ModelAction {
  constructor(private readonly scenarioName: string) {
    super();
  }

  override run(): void {
    this.facade.retrieveProxy(UIProxy).windowScenarios.add(this.scenarioName);
    const isTaken = this.facade.retrieveProxy(ModelActionsProxy).findWaiting(this.scenarioName);
    this.makeCompleteCallback(isTaken && new Error(`"${this.scenarioName}" is open already`));
  }
}
