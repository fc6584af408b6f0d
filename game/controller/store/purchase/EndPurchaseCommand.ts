import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { UINotifications } from '#game/constants/ui/UINotifications';

export class EndPurchaseCommand extends SimpleCommand {
  execute(): void {
    this.sendNotification(SceneNotifications.REMOVE_LOADING_OVERLAY);
    this.sendNotification(UINotifications.REMOVE_BLOCK_INPUTS_REQUEST, OverlayRequests.STORE_BUY);
    this.sendNotification(UINotifications.REMOVE_BLOCK_INPUTS_REQUEST, OverlayRequests.GOLDEN_BOOT_PASS_ACTIVATION);
    this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, ScenarioNames.PERSONAL_OFFER_SCENARIO);
  }
}
