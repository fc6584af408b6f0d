/*
 * Plays a gate shot with an outcome taken from the module's data. `execute` first stores
 * everything the shot needs in the proxies: the queued annotations, the goalkeeper, the result
 * and, after a success, the goal points. Only then does it start the shot's own scenario and wait
 * for it. Afterwards the parked turn is finished, a goal gets time to be celebrated, and the
 * annotation queue is emptied.
 */
import { GateShotNotifications } from '#game/constants/minigame/gateShot/GateShotNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { blockInputs, call, delay, pause, send, unblockInputs } from '#game/model/actions/steps';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { GameActionProxy } from '#game/model/game/GameActionProxy';
import { GameProxy } from '#game/model/game/GameProxy';
import { goodsValue } from '#game/model/score/goodsValue';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { UserProxy } from '#game/model/user/UserProxy';
import { TimeUtils } from '#game/utils/TimeUtils';
import { TutorialProxy } from '../TutorialProxy';
import type { TutorialAnnotationVO } from '../vo/TutorialAnnotationVO';
import type { TutorialGateShotVO } from '../vo/TutorialGateShotVO';
import { finishParkedTurn } from './finishParkedTurn';
import { TutorialModelAction } from './TutorialModelAction';

const SCENARIO = ScenarioNames.TUTORIAL_GATE_SHOT_SCENARIO;
/** From the turn's end until a goal is on the scoreboard and its card has gone. No bubble may darken that. */
const CELEBRATION = 4200;

/** A gate shot whose outcome is settled. The first annotation comes with the targets, the second after the result. */
export class GateShotTutorialAction extends TutorialModelAction {
  protected override readonly handAssistanceViewTargetType =
    TutorialAnnotationOverlayViewTarget.GATE_SHOT_MINIGAME_TARGETS;

  private readonly tutorial = this.facade.retrieveProxy(TutorialProxy);
  private readonly contests = this.facade.retrieveProxy(ContestProxy);
  private readonly teams = this.facade.retrieveProxy(TeamProxy);

  constructor(
    private readonly shot: TutorialGateShotVO,
    private readonly annotations: readonly TutorialAnnotationVO[],
  ) {
    super();
  }

  override execute(): void {
    super.execute();
    // A copy goes in, because the proxy keeps the given array as its queue and shifts entries off
    // it. Without the copy this action's own list would shrink.
    this.tutorial.setDelayedAnnotations([...this.annotations]);
    this.pickGoalkeeper();
    this.scriptResult();
    // A missed shot books no points, since `bookGoalPoints` is then not called at all. The answer
    // is settled here, before the scenario starts, and decides whether the celebration is among
    // the steps.
    const isGoal = this.shot.success && this.bookGoalPoints();
    this.completeAfter(SCENARIO, [
      send(TutorialNotifications.REMOVE_TUTORIAL_HAND),
      send(TutorialNotifications.CLOSE_ANNOTATION),
      pause(GateShotNotifications.START_SCENARIO, SCENARIO),
      finishParkedTurn(),
      isGoal && [blockInputs(SCENARIO), delay(CELEBRATION), unblockInputs(SCENARIO)],
      send(TutorialNotifications.CLOSE_ANNOTATION),
      call(() => this.tutorial.setDelayedAnnotations(undefined)),
    ]);
  }

  /**
   * The opponent is looked up in the current match's opposing team. If the team or the player is
   * not found, `GameActionProxy` is left as it was.
   */
  private pickGoalkeeper(): void {
    const { currentMatchOpponent, currentOpponentUserId } = this.contests;
    const keeper = this.teams.getTeam(currentMatchOpponent)?.getPlayer(currentOpponentUserId);
    if (!keeper) return;
    this.facade.retrieveProxy(GameActionProxy).setGateShot({
      opponentId: keeper.id,
      opponentAvatar: keeper.avatar,
      opponentLevel: keeper.level,
      opponentName: keeper.name,
    });
  }

  /**
   * The shot data gives the shields as a count, while the result wants a list, so 3 becomes `[0,
   * 1, 2]`.
   */
  private scriptResult(): void {
    const { opponentShields, reward, success, returnToZero } = this.shot;
    this.tutorial.gateShotResetToZero = returnToZero;
    this.tutorial.setGateShotResult({
      success,
      reward,
      // Only their number counts: they are placed once the player has aimed.
      opponentShields: Array.from({ length: opponentShields }, (_, index) => index),
      nextOpponent: this.teams.generateTutorialOpponent(),
      levelUpInfo: null,
    });
  }

  /** True if they make a goal. The scoreboard shows both when their icons land after the shot. */
  private bookGoalPoints(): boolean {
    const [contest, segment] = [this.contests.getCurrentContest(), this.contests.getCurrentContestSegment()];
    // Without a current contest or segment nothing is booked, and the shot counts as no goal.
    if (!contest || !segment) return false;
    const bar = segment.getGoalPoints(contest.isMyTeamLeft);
    bar.current = (bar.current ?? 0) + goodsValue(this.shot.reward, GoodsType.GOAL_POINTS);
    // With a maximum of 100, going from 70 to 90 is no goal, while going from 80 to 100 is one, as
    // reaching the maximum is enough. The points stay on the bar either way. A bar without a
    // maximum never yields a goal here.
    if (bar.max === undefined || bar.current < bar.max) return false;
    const goal = {
      distance: this.contests.getMyScore(),
      minute: 0,
      striker: this.facade.retrieveProxy(UserProxy).getUserId() ?? '',
      timestamp: TimeUtils.currentTime(),
    };
    // The same goal object goes to the segment, on the player's own side, and to `GameProxy` as
    // the player's last goal.
    segment.addGoals(contest.isMyTeamLeft, [goal]);
    this.facade.retrieveProxy(GameProxy).myLastGoal = goal;
    return true;
  }
}
