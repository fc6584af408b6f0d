/*
 * Decides how a flow goes on after asking for a level-up. A pending one starts its own scenario,
 * which takes along the waiting scenario's name and continues it at the end.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LevelNotifications } from '#game/constants/level/LevelNotifications';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { LevelProxy } from '#game/model/level/LevelProxy';

/** The body names the scenario that waits meanwhile, if one does. */
export class CheckLevelUpCommand extends SimpleCommand<string | undefined> {
  execute({ body: waitingScenario }: Notification<string | undefined>): void {
    if (this.facade.retrieveProxy(LevelProxy).levelUpOccurred) {
      this.sendNotification(LevelNotifications.START_LEVEL_UP_SCENARIO, waitingScenario);
    } else if (waitingScenario) {
      // With no level-up to show, the waiting scenario is continued at once; otherwise it would
      // stay paused.
      this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, waitingScenario);
    }
  }
}
