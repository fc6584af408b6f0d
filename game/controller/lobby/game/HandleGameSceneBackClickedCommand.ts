/*
 * Takes the player out of the match, at once if input is accepted and otherwise after the running
 * turn. HandleGameTimeOverCommand sends the same back notification when a match is over.
 */
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { LowerUINotifications } from '#game/constants/matchUI/LowerUINotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { GameProxy } from '#game/model/game/GameProxy';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';

const { DISABLE_GAME_CONTENT } = LobbySceneNotifications.Game;

export class HandleGameSceneBackClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    this.sendNotification(LowerUINotifications.RESET_AUTOSPIN);
    // True means that the match is left, not just the segment.
    this.sendNotification(DISABLE_GAME_CONTENT, true);
  }

  /** The running turn is played to its end, and no other follows. */
  protected override handleExecuteFail(): void {
    // During the tutorial a refused press has no effect, not even on autospin.
    if (this.facade.retrieveProxy(TutorialProxy).isTutorialActive) return;
    this.facade.retrieveProxy(GameProxy).delayUntilTurnEnds(DISABLE_GAME_CONTENT, true);
    this.sendNotification(LowerUINotifications.RESET_AUTOSPIN);
  }
}
