/*
 * Turns a tap on the pass button into a purchase of the pass, reporting the tap to the purchase
 * funnel first.
 */
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';
import { startPurchase } from '../store/purchase/startPurchase';
import { purchasablePass } from './purchasablePass';

export class HandleGoldenBootActivatePassClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    const pass = purchasablePass();
    // Without a pass on sale, or with one already active, the tap ends here: it neither starts a
    // purchase nor counts in the funnel.
    if (!pass || this.facade.retrieveProxy(GoldenBootProxy).passActive) return;
    this.sendNotification(
      MonitoringNotifications.REPORT_FUNNEL_EVENT,
      MonitoringFunnelEvent.PurchaseFlow.GOLDEN_PASS_ACTIVATE_CLICKED,
    );
    startPurchase(OverlayRequests.GOLDEN_BOOT_PASS_ACTIVATION, pass.productId);
  }
}
