import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { MatchType } from '#game/constants/contest/MatchType';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import {
  blockInputs,
  call,
  hideLoadingOverlay,
  request,
  runScenario,
  send,
  showLoadingOverlay,
  unblockInputs,
} from '#game/model/actions/steps';
import { ContestProxy } from '#game/model/contest/ContestProxy';

/** Has the server place the player in the current segment, then opens the game screen. */
export class EnterSegmentCommand extends SimpleCommand {
  execute(): void {
    const contests = this.facade.retrieveProxy(ContestProxy);
    runScenario({
      name: ScenarioNames.ENTER_SEGMENT_SCENARIO,
      steps: [
        blockInputs(OverlayRequests.JOIN_SEGMENT, true),
        showLoadingOverlay(),
        request(RequestType.ENTER_SEGMENT, () => contests.fillCurrentSegmentData({})),
        call(() => this.joinQuickMatchRoom(contests)),
        hideLoadingOverlay(),
        unblockInputs(OverlayRequests.JOIN_SEGMENT),
        send(LobbySceneNotifications.Game.PREPARE_GAME_CONTENT),
        // A reward from the news may be waiting to be played in this match.
        send(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, ScenarioNames.NEWS_REWARD_SCENARIO),
      ],
    });
  }

  /** Only the answer tells for which side the player plays in a quick match. */
  private joinQuickMatchRoom(contests: ContestProxy): void {
    const contest = contests.getCurrentContest();
    if (contest?.matchType !== MatchType.QUICK_MATCH || contest.myTeamId === undefined) return;
    contests.joinQuickMatchRoom(contest.myTeamId, [contest.myTeamId, contest.teamId]);
  }
}
