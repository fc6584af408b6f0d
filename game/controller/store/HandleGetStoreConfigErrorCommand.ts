import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';

/** The store keeps what it has, and whoever waited for the catalogue goes on. */
export class HandleGetStoreConfigErrorCommand extends SimpleCommand {
  execute(): void {
    for (const scenario of [ScenarioNames.PURCHASE_VALIDATION_SCENARIO, ScenarioNames.LOAD_LOBBY_SCENE_SCENARIO]) {
      this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, scenario);
    }
  }
}
