/*
 * Builds the shoot-out on screen from the game held by the penalty proxy, for the bot and the
 * multiplayer path alike. One named scenario loads the assets behind the overlay, hides the lobby
 * and the score, creates the stadium and game views, and starts the game last, when there are
 * views to receive it. RemovePenaltyGameViewCommand later takes all this down.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MainScreenType } from '#game/constants/lobby/MainScreenType';
import { PenaltyGameNotifications } from '#game/constants/penalty/PenaltyGameNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { StadiumNotifications } from '#game/constants/stadium/StadiumNotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { blockInputs, hideLoadingOverlay, runScenario, send, showLoadingOverlay } from '#game/model/actions/steps';
import { LoadAssetAction } from '#game/model/assets/LoadAssetAction';
import { PenaltyGameProxy } from '#game/model/penalty/PenaltyGameProxy';

const SCENARIO_NAME = ScenarioNames.PENALTY_LOAD_GAME_SCENARIO;

export class LoadPenaltyGameCommand extends SimpleCommand {
  execute(): void {
    const penalty = this.facade.retrieveProxy(PenaltyGameProxy);
    // Taken before the scenario begins, so START_GAME carries the view data as built at this
    // point, not after the loading.
    const game = penalty.createGameViewData();
    // Without view data nothing is blocked or loaded, and the current screen stays.
    if (!game) return;
    runScenario({
      name: SCENARIO_NAME,
      steps: [
        blockInputs(SCENARIO_NAME),
        showLoadingOverlay(),
        send(UINotifications.SET_UI_CONTEXT, MainScreenType.PENALTY),
        // Held until the field is removed.
        new LoadAssetAction(...penalty.getAssetsList()),
        hideLoadingOverlay(),
        send(LobbySceneNotifications.SET_UI_ACTIVE, false),
        // The shoot-out's own score takes its place.
        send(ScoreNotifications.SET_VISIBLE, false),
        send(StadiumNotifications.CREATE_VIEW),
        send(StadiumNotifications.DISABLE_RIGHT_GATES),
        send(PenaltyGameNotifications.CREATE_VIEW),
        send(PenaltyGameNotifications.START_GAME, game),
      ],
    });
  }
}
