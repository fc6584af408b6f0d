/*
 * Takes a purchase that has gone through, reports it to the monitoring funnel and asks the server
 * to validate it. A transaction in any state but PURCHASED ends at the first check, without a
 * report or a request. The transaction MakePurchaseCommand builds for gold has just a state and a
 * skuId, so its token and receipt are undefined here.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { IAPProductType } from '#game/constants/store/IAPProductType';
import { PurchaseState } from '#game/constants/store/PurchaseState';
import { StoreNotifications } from '#game/constants/store/StoreNotifications';
import { sendRequest } from '#game/model/network/requests';
import { PlatformIdentifier } from '#game/model/social/PlatformIdentifier';
import { StoreProxy } from '#game/model/store/StoreProxy';
import type { PurchaseTransactionVO } from '#game/model/store/vo/PurchaseTransactionVO';

export class ValidatePurchaseCommand extends SimpleCommand<PurchaseTransactionVO> {
  execute({ body: { state, skuId, token, receipt } }: Notification<PurchaseTransactionVO>): void {
    if (state !== PurchaseState.PURCHASED) return;
    this.sendNotification(
      MonitoringNotifications.REPORT_FUNNEL_EVENT,
      MonitoringFunnelEvent.PurchaseFlow.PRODUCT_PURCHASED,
    );
    // An id for which the store finds no product gives undefined here, and the banner stays.
    if (this.facade.retrieveProxy(StoreProxy).getProduct(skuId)?.productType === IAPProductType.PERSONAL_OFFER)
      this.sendNotification(StoreNotifications.HIDE_PERSONAL_OFFER_BANNER);
    const platform = this.facade.retrieveProxy(PlatformIdentifier).getPurchasePlatform();
    // The one token goes out under two keys, token and purchaseToken.
    sendRequest(RequestType.VALIDATE_PAYMENT, { productId: skuId, token, purchaseToken: token, receipt, platform });
  }
}
