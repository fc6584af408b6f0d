import { PurchaseNotifications } from '#game/constants/store/PurchaseNotifications';
import { PaymentsProxy } from './PaymentsProxy';

/** The web build has no pay page: a purchase with real money ends as soon as it starts. */
export class WebPaymentProxy extends PaymentsProxy {
  override makePurchase(): void {
    this.sendNotification(PurchaseNotifications.END_PURCHASE);
  }
}
