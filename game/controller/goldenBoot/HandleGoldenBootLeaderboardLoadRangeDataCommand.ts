/*
 * Supplies the Golden Boot's part of loading a further range of the ranking; the flow itself lies
 * in the base class.
 */
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { AbstractLoadRangeDataCommand } from '#game/controller/leaderboard/AbstractLoadRangeDataCommand';
import type { ModelAction } from '#game/model/actions/ModelAction';
import { request } from '#game/model/actions/steps';
import type { RankRange } from '#game/model/leaderboard/vo/RankRange';

export class HandleGoldenBootLeaderboardLoadRangeDataCommand extends AbstractLoadRangeDataCommand {
  protected readonly scenarioName = ScenarioNames.GOLDEN_BOOT_LEADERBOARD_LOAD_RANGE_DATA_SCENARIO;
  /**
   * The same notification that HandleGoldenBootGetLeaderboardRangeDataResponseCommand sends with
   * the lines of an answer.
   */
  protected readonly setRangeNotification = LobbySceneNotifications.GoldenBoot.SET_RANGE_DATA;

  /**
   * Only builds the step. The request's body is created by a function that keeps hold of the range
   * passed in here.
   */
  protected createRequestStep(range: RankRange): ModelAction {
    return request(RequestType.GET_GOLDEN_BOOT_LEADERBOARD_RANGE_DATA, () => ({ range }));
  }
}
