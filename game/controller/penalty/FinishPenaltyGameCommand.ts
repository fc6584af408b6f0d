/*
 * Ends a penalty game with a named scenario that blocks inputs, shows the loading overlay and
 * sends the result to the server, then removes the game's view and shows the rewards.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RequestType } from '#game/constants/network/RequestType';
import { PenaltyGameNotifications } from '#game/constants/penalty/PenaltyGameNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { blockInputs, request, runScenario, send, showLoadingOverlay } from '#game/model/actions/steps';

const SCENARIO_NAME = ScenarioNames.PENALTY_FINISH_SCENARIO;

export class FinishPenaltyGameCommand extends SimpleCommand<string> {
  execute({ body: gameResult }: Notification<string>): void {
    // The request comes before the rewards are shown because they arrive with its answer, which
    // HandleFinishPenaltyGameResponseCommand puts into the penalty proxy.
    runScenario({
      name: SCENARIO_NAME,
      steps: [
        blockInputs(SCENARIO_NAME),
        showLoadingOverlay(),
        request(RequestType.PENALTY_FINISH_GAME, () => ({ gameResult })),
        send(PenaltyGameNotifications.REMOVE_VIEW),
        send(PenaltyGameNotifications.SHOW_GAME_REWARDS),
      ],
    });
  }
}
