/*
 * Opens the tournament page as one named scenario: input is blocked, the room is requested if
 * needed, the views are filled through UPDATE, and the page is shown. The cup type must already be
 * in the cup proxy when this runs.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MatchScreenType } from '#game/constants/lobby/MatchScreenType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { showPage } from '#game/controller/lobby/match/pageSteps';
import { blockInputs, runScenario, send, skippableRequest } from '#game/model/actions/steps';
import { CupProxy } from '#game/model/cup/CupProxy';

const { TournamentScreen } = LobbySceneNotifications;
const SCENARIO_NAME = ScenarioNames.CUP_OPEN_SCENARIO;

export class OpenTournamentScreenCommand extends SimpleCommand {
  execute(): void {
    const roomRequest = this.facade.retrieveProxy(CupProxy).createRequestType();
    // UPDATE stands after the request so that the views are filled from the new answer, and before
    // showPage so that the page comes up with its data.
    runScenario({
      name: SCENARIO_NAME,
      steps: [
        blockInputs(SCENARIO_NAME),
        roomRequest && skippableRequest(roomRequest),
        send(TournamentScreen.UPDATE),
        showPage(MatchScreenType.TOURNAMENT, TournamentScreen.CLOSE_CLICKED),
      ],
    });
  }
}
