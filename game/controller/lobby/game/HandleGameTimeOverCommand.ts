import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { LowerUINotifications } from '#game/constants/matchUI/LowerUINotifications';
import { GateShotNotifications } from '#game/constants/minigame/gateShot/GateShotNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { closeRankingWindow } from '#game/controller/minigame/minigameSteps';
import { isPlayerFree } from '#game/controller/ui/freeMoments';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { call, onlyIf, pause, runScenario, send, waitUntil } from '#game/model/actions/steps';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { GameProxy } from '#game/model/game/GameProxy';
import type { FinishSegmentVO } from '#game/model/game/vo/FinishSegmentVO';
import { enterSegment } from '../match/segmentSteps';

const SCENARIO = ScenarioNames.TIME_OVER_SCENARIO;

const { Game } = LobbySceneNotifications;
const { CONTINUE_SCENARIO_BY_NAME, STOP_SCENARIO_BY_NAME } = ScenarioNotifications;

/** Stops play, shows the banner, and goes on to the next segment or back to the match list. */
export class HandleGameTimeOverCommand extends SimpleCommand<FinishSegmentVO> {
  private readonly contests = this.facade.retrieveProxy(ContestProxy);

  execute({ body: reason }: Notification<FinishSegmentVO>): void {
    const contest = this.contests.getCurrentContest();
    if (!contest) return;
    const { matchId } = contest;
    const game = this.facade.retrieveProxy(GameProxy);
    game.gameStopped = true;
    if (reason.matchOver && contest.hasReward) game.rewardPendingMatchId = matchId;

    // One banner continues one scenario, so the latest news takes the place of any before it.
    this.sendNotification(STOP_SCENARIO_BY_NAME, SCENARIO);
    runScenario({
      name: SCENARIO,
      steps: [
        closeRankingWindow(),
        send(CONTINUE_SCENARIO_BY_NAME, ScenarioNames.PASS_MINIGAME_SCENARIO),
        send(GateShotNotifications.TERMINATE_GAME),
        send(TutorialNotifications.STOP_POINTING_AT_THING, TutorialAnnotationOverlayViewTarget.GO_BUTTON),
        send(LowerUINotifications.SET_GO_BUTTON_GREY_STATE, true),
        send(LowerUINotifications.SET_SEGMENT_CLOSED_MATCH_OVER_MODE, reason),
        pause(LowerUINotifications.SET_SEGMENT_CLOSED_UI_ACTIVE, true),
        waitUntil(() => this.isTurnOver()),
        // The player first reads what is open: the page of his reward would lie under it.
        onlyIf(() => this.isOver(matchId, reason), [waitUntil(isPlayerFree)]),
        call(() => this.moveOn(matchId, reason)),
      ],
    });
  }

  /** Its minigame and its metres belong to no other segment. Its level-up may be read in any. */
  private isTurnOver(): boolean {
    const scenarios = this.facade.retrieveProxy(ModelActionsProxy);
    return (
      !scenarios.hasAction(ScenarioNames.GO_REWARD_SCENARIO) || scenarios.hasAction(ScenarioNames.LEVEL_UP_SCENARIO)
    );
  }

  /** No segment is left either if the player was away while the banner stood. */
  private isOver(matchId: string, { matchOver }: FinishSegmentVO): boolean {
    return matchOver || this.contests.getContest(matchId)?.getActiveSegmentId() === -1;
  }

  private moveOn(matchId: string, reason: FinishSegmentVO): void {
    if (!this.contests.isCurrentMatch(matchId)) return;
    if (this.isOver(matchId, reason)) {
      // The final whistle may have gone while the player still ended his turn of the segment before.
      this.facade.retrieveProxy(GameProxy).rewardPendingMatchId = matchId;
      this.sendNotification(Game.BACK_CLICKED);
      return;
    }
    enterSegment(matchId, this.contests.getContest(matchId)?.getActiveSegmentId());
  }
}
