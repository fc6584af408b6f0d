import type { Notification } from '#engine/framework/Notification';
import { LoginInvitationWindowNotifications } from '#game/constants/login/LoginInvitationWindowNotifications';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { claimWindow } from '#game/controller/ui/windowSteps';
import { call, pause, runScenario } from '#game/model/actions/steps';
import { MonitoringProxy } from '#game/model/monitoring/MonitoringProxy';
import { SocialNetworkProxy } from '#game/model/social/SocialNetworkProxy';
import { StoreProxy } from '#game/model/store/StoreProxy';
import { startPurchase } from './startPurchase';

/** A guest who is about to spend money is first asked to sign in, so that the goods outlive his phone. */
export class HandleStoreProductClickedCommand extends UserInputCommand<string> {
  protected handledExecute({ body: productId }: Notification<string>): void {
    const costsMoney = !this.facade.retrieveProxy(StoreProxy).getInternalProduct(productId);
    const isGuest = !this.facade.findProxy(SocialNetworkProxy)?.isSocialPlatformConnected();
    this.facade.retrieveProxy(MonitoringProxy).lastStoreProductClicked = productId;
    this.sendNotification(
      MonitoringNotifications.REPORT_FUNNEL_EVENT,
      MonitoringFunnelEvent.PurchaseFlow.PRODUCT_CLICKED,
    );
    const name = ScenarioNames.PURCHASE_START_SCENARIO;
    runScenario({
      name,
      steps: [
        // Ends with the scene, as the invitation does: a later sign-in must not order what was wanted back then.
        costsMoney && isGuest && [claimWindow(name), pause(LoginInvitationWindowNotifications.START_SCENARIO, true)],
        call(() => startPurchase(OverlayRequests.STORE_BUY, productId)),
      ],
    });
  }
}
