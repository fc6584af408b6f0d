/*
 * Fills in the penalty-specific parts of the shared range loader: the scenario name, the
 * notification for the lines and the request itself.
 */
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import type { ModelAction } from '#game/model/actions/ModelAction';
import { request } from '#game/model/actions/steps';
import type { RankRange } from '#game/model/leaderboard/vo/RankRange';
import { AbstractLoadRangeDataCommand } from '../leaderboard/AbstractLoadRangeDataCommand';

export class HandlePenaltyLeaderboardLoadRangeDataCommand extends AbstractLoadRangeDataCommand {
  protected readonly scenarioName = ScenarioNames.PENALTY_LEADERBOARD_LOAD_RANGE_DATA_SCENARIO;
  /**
   * The same notification that HandlePenaltyLeaderboardGetRangeDataResponseCommand sends with the
   * lines it has built.
   */
  protected readonly setRangeNotification = LobbySceneNotifications.PenaltyRoomScreen.SET_RANGE_DATA;

  protected createRequestStep(range: RankRange): ModelAction {
    // The payload is given as a function, as in the queue's join request, and wraps the range in
    // an object.
    return request(RequestType.GET_PENALTY_LEADERBOARD_RANGE_DATA, () => ({ range }));
  }
}
