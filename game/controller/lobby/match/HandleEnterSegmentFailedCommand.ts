import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { NetworkCodes } from '#game/constants/network/NetworkCodes';
import { NetworkNotifications } from '#game/constants/network/NetworkNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { call, runScenario } from '#game/model/actions/steps';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { refreshContests } from '#game/model/contest/refreshContests';
import type { NetworkError } from '#game/model/network/NetworkError';
import { enterSegment } from './segmentSteps';

const { STOP_SCENARIO_BY_NAME } = ScenarioNotifications;

/** The segment may have ended before the client could hear of it. The player is then led on to the next, or to his list. */
export class HandleEnterSegmentFailedCommand extends SimpleCommand<NetworkError> {
  execute({ body: error }: Notification<NetworkError>): void {
    if (error.code === NetworkCodes.CONTEST_SEGMENT_IS_INVALID) {
      // The entry still waits for its answer, with its spinner.
      runScenario({ steps: [refreshContests(), call(() => this.leadOn(error))] });
    } else this.sendNotification(NetworkNotifications.HANDLE_SERVER_ERROR, error);
  }

  private leadOn(error: NetworkError): void {
    const contests = this.facade.retrieveProxy(ContestProxy);
    const next = contests.getCurrentContest()?.getActiveSegmentId() ?? -1;
    const isOver = next === -1;
    if (!isOver && next === contests.currentSegmentId) {
      this.sendNotification(NetworkNotifications.HANDLE_SERVER_ERROR, error);
      return;
    }
    this.sendNotification(STOP_SCENARIO_BY_NAME, ScenarioNames.ENTER_SEGMENT_SCENARIO);
    // A gift that was to be played in that segment has been given back.
    this.sendNotification(STOP_SCENARIO_BY_NAME, ScenarioNames.NEWS_REWARD_SCENARIO);
    if (isOver) this.sendNotification(LobbySceneNotifications.Game.DISABLE_GAME_CONTENT, true);
    else enterSegment(contests.currentMatchId, next);
  }
}
