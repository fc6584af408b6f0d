/*
 * Shows the group whose name was tapped. A table already in the room data is handed on at once;
 * otherwise a scenario blocks input, shows the loading overlay, requests the group and then
 * updates the screen.
 */
import type { Notification } from '#engine/framework/Notification';
import { LeaderboardNotifications } from '#game/constants/leaderboard/LeaderboardNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { blockInputs, request, runScenario, send, showLoadingOverlay } from '#game/model/actions/steps';
import { GroupPlayoffProxy } from '#game/model/cup/GroupPlayoffProxy';

const SCENARIO_NAME = ScenarioNames.GROUP_PLAYOFF_GET_GROUP_SCENARIO;
const { UPDATE_GROUP_SCREEN } = LobbySceneNotifications.GroupPlayoffScreen;

/** A group's table is fetched once a visit. */
export class HandleGroupPlayoffGroupClickedCommand extends UserInputCommand<string> {
  protected handledExecute({ body: name }: Notification<string>): void {
    const rooms = this.facade.retrieveProxy(GroupPlayoffProxy);
    // HandleGroupPlayoffGroupResponseCommand pushes fetched tables into this same list, which is
    // why a second tap finds them here.
    const table = rooms.roomData?.groups.find((group) => group.name === name);
    if (table) {
      // The table goes to the leaderboard handler before the screen update, so that the screen
      // draws the chosen group.
      this.sendNotification(LeaderboardNotifications.HANDLE_ROOM_RESPONSE, table);
      this.sendNotification(UPDATE_GROUP_SCREEN);
      return;
    }
    // May yield no type, and then the request step below is left empty.
    const groupRequest = rooms.createGetGroupRequestType();
    runScenario({
      name: SCENARIO_NAME,
      steps: [
        blockInputs(SCENARIO_NAME),
        showLoadingOverlay(),
        groupRequest && request(groupRequest, () => ({ name })),
        send(UPDATE_GROUP_SCREEN),
      ],
    });
  }
}
