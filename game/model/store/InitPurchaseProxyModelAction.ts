import { ModelAction } from '#game/model/actions/ModelAction';
import { PaymentsProxy } from './PaymentsProxy';
import { StoreProxy } from './StoreProxy';

/** Tells the platform's store of the catalogue, once a run, and waits until it is ready. */
export class InitPurchaseProxyModelAction extends ModelAction {
  override execute(): void {
    const payments = this.facade.findProxy(PaymentsProxy);
    // Without a catalogue nothing could be sold for the rest of the run, so the next login tries again.
    const hasCatalogue = this.facade.retrieveProxy(StoreProxy).getStoreProducts().length > 0;
    if (payments && !payments.initialized && hasCatalogue) payments.init(() => this.makeCompleteCallback());
    else this.makeCompleteCallback();
  }
}
