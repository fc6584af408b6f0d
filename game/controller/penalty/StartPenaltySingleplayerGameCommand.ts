/*
 * Starts a game against the bot by asking the server for one and then sending LOAD_GAME.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RequestType } from '#game/constants/network/RequestType';
import { PenaltyGameNotifications } from '#game/constants/penalty/PenaltyGameNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { blockInputs, request, runScenario, send, showLoadingOverlay } from '#game/model/actions/steps';

const SCENARIO_NAME = ScenarioNames.PENALTY_BOT_LOADING_SCENARIO;

export class StartPenaltySingleplayerGameCommand extends SimpleCommand {
  execute(): void {
    // The request has to come before LOAD_GAME, since LoadPenaltyGameCommand gives up when the
    // proxy has no game to show. That command also hides the overlay put up here.
    runScenario({
      name: SCENARIO_NAME,
      steps: [
        blockInputs(SCENARIO_NAME),
        showLoadingOverlay(),
        request(RequestType.PENALTY_START_SINGLEPLAYER),
        send(PenaltyGameNotifications.LOAD_GAME),
      ],
    });
  }
}
