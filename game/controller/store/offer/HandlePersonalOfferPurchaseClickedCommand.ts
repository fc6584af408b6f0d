import type { Notification } from '#engine/framework/Notification';
import { StoreNotifications } from '#game/constants/store/StoreNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';

/** Orders the offer that the popup shows, which need not be the current one any more. */
export class HandlePersonalOfferPurchaseClickedCommand extends UserInputCommand<string> {
  protected handledExecute({ body: productId }: Notification<string>): void {
    this.sendNotification(StoreNotifications.PRODUCT_CLICKED, productId);
  }
}
