import { PurchaseNotifications } from '#game/constants/store/PurchaseNotifications';
import type { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { blockInputs, pause, runScenario, showLoadingOverlay } from '#game/model/actions/steps';

type Purchase = typeof OverlayRequests.STORE_BUY | typeof OverlayRequests.GOLDEN_BOOT_PASS_ACTIVATION;

/** Orders the product, and lets the player do nothing else until the purchase has ended, however it turns out. */
export function startPurchase(name: Purchase, productId: string): void {
  runScenario({
    name,
    steps: [blockInputs(name), showLoadingOverlay(), pause(PurchaseNotifications.MAKE_PURCHASE, productId)],
  });
}
