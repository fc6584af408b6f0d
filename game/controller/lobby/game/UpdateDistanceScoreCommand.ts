/*
 * Refreshes the distance display while the game controller is active and does nothing otherwise.
 * During a pass scenario the score goes straight to the pass minigame's bar; in the other case
 * three notifications refresh the parts of the game screen.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { AvailableMinigamesNotifications } from '#game/constants/matchUI/AvailableMinigamesNotifications';
import { DistanceProgressBarNotifications } from '#game/constants/matchUI/DistanceProgressBarNotifications';
import { PassMinigameNotifications } from '#game/constants/minigame/pass/PassMinigameNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { GameControllerMediator } from '#game/view/mediators/game/GameControllerMediator';

/** Shows the player's distance. A running pass shows it on a bar of its own, unless the body forces the game screen's. */
export class UpdateDistanceScoreCommand extends SimpleCommand<boolean | undefined> {
  execute({ body: forced }: Notification<boolean | undefined>): void {
    if (!this.facade.retrieveMediator(GameControllerMediator)?.isActive) return;
    // An absent body counts as not forced. With a pass running, undefined therefore leads to the
    // pass bar, while true skips this branch and updates the game screen.
    if (!forced && this.facade.retrieveProxy(ModelActionsProxy).hasAction(ScenarioNames.PASS_MINIGAME_SCENARIO)) {
      const distance = this.facade.retrieveProxy(ContestProxy).getMyScore();
      this.sendNotification(PassMinigameNotifications.SET_DISTANCE_PROGRESS, distance);
      return;
    }
    this.sendNotification(AvailableMinigamesNotifications.UPDATE, true);
    // Runs UpdateMyPlayerScoreCommand, which reads the score from ContestProxy itself, so no value
    // is passed along.
    this.sendNotification(LobbySceneNotifications.Game.UPDATE_MY_PLAYER_SCORE);
    this.sendNotification(DistanceProgressBarNotifications.UPDATE);
  }
}
