import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import type { RequestType } from '#game/constants/network/RequestType';
import { blockInputs, request, runScenario, send, showLoadingOverlay } from '#game/model/actions/steps';

type Decision = typeof RequestType.KICK_PLAYER_FROM_TEAM | typeof RequestType.MAKE_CAPTAIN;

/** The answer only closes the dialogs: the change itself comes over the socket, as it does for every member. */
export function manageMember(name: string, decision: Decision, memberId: string): void {
  runScenario({
    name,
    steps: [
      showLoadingOverlay(),
      blockInputs(name),
      request(decision, () => ({ userToModify: memberId })),
      send(LobbySceneNotifications.TeamScreen.CLOSE_PLAYER_EDIT_DIALOG),
    ],
  });
}
