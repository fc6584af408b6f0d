/*
 * Continues the level-up scenario when the player confirms the window. The scenario is paused at
 * that point and goes on to credit the rewards.
 */
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';

export class HandleLevelUpPopupOkClickedCommand extends UserInputCommand {
  protected override handledExecute(): void {
    this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, ScenarioNames.LEVEL_UP_SCENARIO);
  }
}
