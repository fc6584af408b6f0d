/*
 * Continues by name whatever may be waiting for a purchase to end: the buying overlay, the pass
 * activation and the personal offer's popup. It does not ask which of them is running.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';

export class EndPurchaseCommand extends SimpleCommand {
  execute(): void {
    this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, [
      OverlayRequests.STORE_BUY,
      OverlayRequests.GOLDEN_BOOT_PASS_ACTIVATION,
      ScenarioNames.PERSONAL_OFFER_SCENARIO,
    ]);
  }
}
