/*
 * Answers the Continue button: it lets the reward icons fly and then resumes the duel's scenario.
 */
import { DuelMinigameNotifications } from '#game/constants/minigame/duel/DuelMinigameNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';

export class HandleDuelMinigameContinueClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    // The icons go first, because they need the duel's UI mediator and the resumed scenario fades
    // that UI out.
    this.sendNotification(DuelMinigameNotifications.SHOW_FLYING_ICONS);
    this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, ScenarioNames.DUEL_MINIGAME_SCENARIO);
  }
}
