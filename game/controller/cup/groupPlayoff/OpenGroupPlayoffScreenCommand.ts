/*
 * Opens the group and playoff page as one named scenario. The steps block input, show the loading
 * overlay, ask the server for the room if a request is due, send UPDATE to fill the views and then
 * show the page.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MatchScreenType } from '#game/constants/lobby/MatchScreenType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { showPage } from '#game/controller/lobby/match/pageSteps';
import { blockInputs, runScenario, send, showLoadingOverlay, skippableRequest } from '#game/model/actions/steps';
import { GroupPlayoffProxy } from '#game/model/cup/GroupPlayoffProxy';

const { GroupPlayoffScreen } = LobbySceneNotifications;
const SCENARIO_NAME = ScenarioNames.GROUP_PLAYOFF_OPEN_SCENARIO;

export class OpenGroupPlayoffScreenCommand extends SimpleCommand {
  execute(): void {
    // When no request type comes back, a falsy value takes the place of the request step and the
    // page is filled from what the proxies already hold.
    const roomRequest = this.facade.retrieveProxy(GroupPlayoffProxy).createRequestType();
    runScenario({
      name: SCENARIO_NAME,
      steps: [
        blockInputs(SCENARIO_NAME),
        showLoadingOverlay(),
        roomRequest && skippableRequest(roomRequest),
        send(GroupPlayoffScreen.UPDATE),
        showPage(MatchScreenType.GROUP_PLAYOFF, GroupPlayoffScreen.CLOSE_CLICKED),
      ],
    });
  }
}
