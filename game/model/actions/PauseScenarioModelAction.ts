import { ModelAction } from './ModelAction';

/** Waits until its scenario is continued by name. Its notification starts whatever will do so. */
export class PauseScenarioModelAction extends ModelAction {
  constructor(
    private readonly _notification?: string,
    private readonly _body?: unknown,
  ) {
    super();
  }

  override execute(): void {
    if (this._notification) this.sendNotification(this._notification, this._body);
  }

  override continue(): void {
    if (this.isRunning()) this.makeCompleteCallback();
  }
}
