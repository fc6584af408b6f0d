/*
 * Calls a plain function as one step and completes as soon as it returns.
 */
import { ModelAction } from './ModelAction';

export class MakeCallbackModelAction extends ModelAction {
  constructor(private readonly _callback: () => void) {
    super();
  }

  override run(): void {
    this._callback();
    this.makeCompleteCallback();
  }
}
