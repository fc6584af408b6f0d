import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { PurchaseNotifications } from '#game/constants/store/PurchaseNotifications';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';
import { BlockInputsVO } from '#game/model/ui/BlockInputsVO';
import { purchasablePass } from './purchasablePass';

/** The end of the purchase lifts the block, however it turns out. */
export class HandleGoldenBootActivatePassClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    const pass = purchasablePass();
    if (!pass || this.facade.retrieveProxy(GoldenBootProxy).passActive) return;
    const block = new BlockInputsVO(OverlayRequests.GOLDEN_BOOT_PASS_ACTIVATION);
    this.sendNotification(UINotifications.ADD_BLOCK_INPUTS_REQUEST, block);
    this.sendNotification(
      MonitoringNotifications.REPORT_FUNNEL_EVENT,
      MonitoringFunnelEvent.PurchaseFlow.GOLDEN_PASS_ACTIVATE_CLICKED,
    );
    this.sendNotification(PurchaseNotifications.MAKE_PURCHASE, pass.productId);
  }
}
