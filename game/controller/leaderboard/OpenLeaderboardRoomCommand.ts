/*
 * Opens the room leaderboard as one named scenario. It blocks the inputs, requests the table if
 * there is one to request, fills the view, selects the leaderboard tab and shows the page last, so
 * that the page appears with its data and tab already set.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LeaderboardRoomTabType } from '#game/constants/leaderboard/LeaderboardRoomTabType';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MatchScreenType } from '#game/constants/lobby/MatchScreenType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { showPage } from '#game/controller/lobby/match/pageSteps';
import { blockInputs, runScenario, send, skippableRequest } from '#game/model/actions/steps';
import { LeaderboardProxy } from '#game/model/leaderboard/LeaderboardProxy';

const { LeaderboardRoom } = LobbySceneNotifications;
const SCENARIO_NAME = ScenarioNames.ROOM_LEADERBOARD_OPEN_SCENARIO;

export class OpenLeaderboardRoomCommand extends SimpleCommand {
  execute(): void {
    // Without a request type the request step drops out, and UPDATE fills the view from what
    // LeaderboardProxy already holds.
    const tableRequest = this.facade.retrieveProxy(LeaderboardProxy).createRequestType();
    runScenario({
      name: SCENARIO_NAME,
      steps: [
        blockInputs(SCENARIO_NAME),
        tableRequest && skippableRequest(tableRequest),
        send(LeaderboardRoom.UPDATE),
        send(LeaderboardRoom.SET_ACTIVE_TAB, LeaderboardRoomTabType.LEADERBOARD),
        showPage(MatchScreenType.LEADERBOARD_ROOM, LeaderboardRoom.CLOSE_CLICKED),
      ],
    });
  }
}
