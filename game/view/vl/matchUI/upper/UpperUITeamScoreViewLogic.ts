import { Animation } from '#engine/animation/Animation';
import type { UpperUITeamScoreVO } from '#game/model/matchUI/vo/UpperUITeamScoreVO';
import { AnimationUtils } from '#game/utils/AnimationUtils';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { atOnce, inTurn, playClip, run } from '#game/view/vl/actions/viewSteps';
import { WaitNodeEventViewAction } from '#game/view/vl/actions/WaitNodeEventViewAction';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { AnimatedNumberLabelViewLogic, Mode } from '#game/view/vl/label/AnimatedNumberLabelViewLogic';
import { UpperUIBallProgressBarViewLogic } from './UpperUIBallProgressBarViewLogic';

const GOAL_CLIP = 'UpperUIBallGoal';

type Score = Required<UpperUITeamScoreVO>;

/** One team's goals, and the gauge of the goal points toward its next. */
export class UpperUITeamScoreViewLogic extends ViewLogic {
  /** A quick match has no gauge to fill: every hit is a goal. */
  isQuickMatch = false;

  private readonly animation = this.viewData.requireComponent(Animation);
  private readonly gauge = new UpperUIBallProgressBarViewLogic(this.viewData.require('Ball'));
  private readonly goals = new AnimatedNumberLabelViewLogic(this.viewData.require('ScoreLabel'));
  private readonly counter = new AnimatedNumberLabelViewLogic(
    this.viewData.require('Counter/Label'),
    Mode.MIN_MAX,
    true,
  );
  private score: Score = { goals: 0, goalPointsCurrent: 0, goalPointsMax: 0 };
  private change: ViewAction | undefined;
  private goal: ViewAction | undefined;
  /** The part of a goal that takes its points out of the gauge. */
  private emptying: ViewAction | undefined;

  setData({ goals, goalPointsCurrent = 0, goalPointsMax = 0 }: UpperUITeamScoreVO, animated: boolean): void {
    const score = { goals, goalPointsCurrent, goalPointsMax };
    const isGain = goals === this.score.goals;
    this.score = score;
    if (animated && isGain && this.goal?.isPlaying()) {
      // In a busy match, a goal that began anew with each gain would never come to be counted.
      if (!this.emptying?.isPlaying()) this.fill(goalPointsCurrent, goalPointsMax);
      return;
    }
    this.rest();
    if (!animated) {
      this.showAtOnce(score);
      return;
    }
    // A count that is under way has had its goal already.
    const shownGoals = this.goals.tweenTargetValue ?? this.goals.value ?? 0;
    if (this.isQuickMatch)
      this.change = atOnce(this.countGoals(goals), playClip(this.animation, 'UpperUIBallGoalShort'));
    else if (goals > shownGoals) this.change = this.goal = this.createGoal(goals);
    else this.change = this.createGain(score, goals < shownGoals);
    this.change.play();
  }

  reset(): void {
    this.rest();
    this.isQuickMatch = false;
  }

  /** An interrupted clip would leave its ball in the air. */
  private rest(): void {
    this.change?.stop();
    AnimationUtils.prepareComplexAnimator(this.animation, true, GOAL_CLIP);
  }

  private showAtOnce({ goals, goalPointsCurrent, goalPointsMax }: Score): void {
    for (const label of [this.goals, this.counter]) label.stop();
    this.gauge.setData(this.isQuickMatch ? goalPointsMax : goalPointsCurrent, goalPointsMax);
    this.goals.setData(goals);
    this.counter.setData(goalPointsCurrent, goalPointsMax);
  }

  /** The gauge fills up, sends a ball to the goals, and begins again. */
  private createGoal(goals: number): ViewAction {
    const full = this.gauge.maxValue;
    this.emptying = this.at('pointsDecrement', () => {
      this.counter.stop();
      this.counter.setData(0);
      this.fill(this.score.goalPointsCurrent, this.score.goalPointsMax);
    });
    return atOnce(
      run(() => this.fill(full, full)),
      this.emptying,
      this.countGoals(goals),
      playClip(this.animation, GOAL_CLIP),
    );
  }

  private createGain({ goals, goalPointsCurrent, goalPointsMax }: Score, isGoalTakenBack: boolean): ViewAction {
    return inTurn(
      run(() => {
        this.fill(goalPointsCurrent, goalPointsMax);
        if (isGoalTakenBack) this.goals.setValueAnimated(goals);
      }),
      playClip(this.animation, 'UpperUIBallIncrement'),
    );
  }

  private fill(points: number, max: number): void {
    this.counter.setData(this.counter.value, max);
    this.counter.setValueAnimated(points);
    this.gauge.setData(points, max, true);
  }

  private countGoals(goals: number): ViewAction {
    return this.at('goalsIncrement', () => this.goals.setValueAnimated(goals));
  }

  private at(clipEvent: string, act: () => void): ViewAction {
    return inTurn(new WaitNodeEventViewAction(this.viewData, clipEvent), run(act));
  }
}
