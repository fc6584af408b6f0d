/*
 * Runs a scenario that requests the global leaderboard and then tells its screen to update. The
 * request stands first so that the screen redraws from the new answer.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { request, runScenario, send } from '#game/model/actions/steps';

export class StartUpdateLeaderboardAfterMatchFinishedCommand extends SimpleCommand {
  execute(): void {
    runScenario({
      steps: [request(RequestType.GET_GLOBAL_LEADERBOARD), send(LobbySceneNotifications.LeaderboardGlobal.UPDATE)],
    });
  }
}
