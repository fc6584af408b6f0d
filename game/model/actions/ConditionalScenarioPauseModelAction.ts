import { PauseScenarioModelAction } from './PauseScenarioModelAction';

/** A pause that happens only if the predicate holds when the step runs. */
export class ConditionalScenarioPauseModelAction extends PauseScenarioModelAction {
  constructor(private readonly _predicate: () => boolean) {
    super();
  }

  override execute(): void {
    if (!this._predicate()) this.continue();
  }
}
