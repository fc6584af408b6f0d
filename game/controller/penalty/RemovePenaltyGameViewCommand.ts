/*
 * Takes the shoot-out down and gives the screen back to the lobby. It is the counterpart of
 * LoadPenaltyGameCommand: views and assets go first, then the UI context returns to the match
 * screen, and lobby and score are shown again.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MainScreenType } from '#game/constants/lobby/MainScreenType';
import { MediatorNames } from '#game/constants/MediatorNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { StadiumNotifications } from '#game/constants/stadium/StadiumNotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { destroyViews } from '#game/controller/ui/windowSteps';
import { blockInputs, runScenario, send } from '#game/model/actions/steps';
import { ReleaseAssetAction } from '#game/model/assets/ReleaseAssetAction';
import { PenaltyGameProxy } from '#game/model/penalty/PenaltyGameProxy';

const SCENARIO_NAME = ScenarioNames.PENALTY_GAME_SCENARIO;

export class RemovePenaltyGameViewCommand extends SimpleCommand {
  execute(): void {
    // The views go before the release, so that nothing on screen still uses an asset that is being
    // let go. The list comes from the same getAssetsList() as the load, so holds and releases
    // match as long as it gives the same names both times.
    runScenario({
      name: SCENARIO_NAME,
      steps: [
        blockInputs(SCENARIO_NAME),
        send(StadiumNotifications.REMOVE_VIEW),
        destroyViews(MediatorNames.PENALTY_GAME, MediatorNames.PENALTY_GAME_WINDOW),
        new ReleaseAssetAction(...this.facade.retrieveProxy(PenaltyGameProxy).getAssetsList()),
        send(UINotifications.SET_UI_CONTEXT, MainScreenType.MATCH),
        send(LobbySceneNotifications.SET_UI_ACTIVE, true),
        send(ScoreNotifications.SET_VISIBLE, true),
      ],
    });
  }
}
