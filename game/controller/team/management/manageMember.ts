import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import type { RequestType } from '#game/constants/network/RequestType';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { blockInputs, request, runScenario, send, unblockInputs } from '#game/model/actions/steps';

type Decision = typeof RequestType.KICK_PLAYER_FROM_TEAM | typeof RequestType.MAKE_CAPTAIN;

/** The answer only closes the dialogs: the change itself comes over the socket, as it does for every member. */
export function manageMember(name: string, decision: Decision, memberId: string): void {
  runScenario({
    name,
    steps: [
      send(SceneNotifications.ADD_LOADING_OVERLAY),
      blockInputs(name),
      request(decision, () => ({ userToModify: memberId })),
      send(LobbySceneNotifications.TeamScreen.CLOSE_PLAYER_EDIT_DIALOG),
      unblockInputs(name),
      send(SceneNotifications.REMOVE_LOADING_OVERLAY),
    ],
  });
}
