import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { PurchaseNotifications } from '#game/constants/store/PurchaseNotifications';
import { PurchaseState } from '#game/constants/store/PurchaseState';
import { hasGoldFor } from '#game/controller/store/hasGoldFor';
import { PaymentsProxy } from '#game/model/store/PaymentsProxy';
import { StoreProxy } from '#game/model/store/StoreProxy';

/** Pays through the phone's store, or with gold. Only the payment service's answer changes a balance. */
export class MakePurchaseCommand extends SimpleCommand<string> {
  execute({ body: productId }: Notification<string>): void {
    const store = this.facade.retrieveProxy(StoreProxy);
    // A popup may still show an offer that another has replaced meanwhile.
    const isForMoney = store.getProduct(productId) !== undefined || store.hasProduct(productId);
    const forGold = store.getInternalProduct(productId);
    if (isForMoney) this.facade.retrieveProxy(PaymentsProxy).makePurchase(productId);
    else if (forGold && hasGoldFor(forGold))
      this.sendNotification(PurchaseNotifications.VALIDATE_PURCHASE, {
        state: PurchaseState.PURCHASED,
        skuId: productId,
      });
    else this.sendNotification(PurchaseNotifications.END_PURCHASE);
  }
}
