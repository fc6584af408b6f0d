/*
 * Asks the scene where its targets lie in UI coordinates and has them appear there, or lets the
 * main scenario go on.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { PassMinigameNotifications } from '#game/constants/minigame/pass/PassMinigameNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { PassMinigameMediator } from '#game/view/mediators/minigame/pass/PassMinigameMediator';

/** A stage without a team-mate offers nothing to tap, so it ends the game. */
export class PassMinigameShowTargetsCommand extends SimpleCommand {
  execute(): void {
    // Without a mediator the list is empty, which is treated like a stage without targets.
    const positions = this.facade.retrieveMediator(PassMinigameMediator)?.getUITargetPositions() ?? [];
    // One real position is enough. The list is passed on whole, gaps included, so an index still
    // names the same target.
    if (positions.some(Boolean)) this.sendNotification(PassMinigameNotifications.PLAY_TARGETS_APPEARANCE, positions);
    else this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, ScenarioNames.PASS_MINIGAME_SCENARIO);
  }
}
