import { ModelAction } from '#game/model/actions/ModelAction';
import { PaymentsProxy } from './PaymentsProxy';

/** Tells the platform's store of the catalogue, once a run, and waits until it is ready. */
export class InitPurchaseProxyModelAction extends ModelAction {
  override execute(): void {
    const payments = this.facade.findProxy(PaymentsProxy);
    if (payments && !payments.initialized) payments.init(() => this.makeCompleteCallback());
    else this.makeCompleteCallback();
  }
}
