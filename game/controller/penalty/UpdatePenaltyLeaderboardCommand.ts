/*
 * Requests the penalty ranking behind the loading overlay. The screens are not touched from here:
 * HandlePenaltyLeaderboardResponseCommand stores the page and passes it on.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RequestType } from '#game/constants/network/RequestType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { request, runScenario, showLoadingOverlay } from '#game/model/actions/steps';

export class UpdatePenaltyLeaderboardCommand extends SimpleCommand {
  execute(): void {
    runScenario({
      name: ScenarioNames.PENALTY_LEADERBOARD_LOAD_SCENARIO,
      steps: [showLoadingOverlay(), request(RequestType.GET_PENALTY_LEADERBOARD)],
    });
  }
}
