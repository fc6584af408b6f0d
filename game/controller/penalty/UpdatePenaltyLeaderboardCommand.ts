import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RequestType } from '#game/constants/network/RequestType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { request, runScenario, send } from '#game/model/actions/steps';

export class UpdatePenaltyLeaderboardCommand extends SimpleCommand {
  execute(): void {
    runScenario({
      name: ScenarioNames.PENALTY_LEADERBOARD_LOAD_SCENARIO,
      steps: [
        send(SceneNotifications.ADD_LOADING_OVERLAY),
        request(RequestType.GET_PENALTY_LEADERBOARD),
        send(SceneNotifications.REMOVE_LOADING_OVERLAY),
      ],
    });
  }
}
