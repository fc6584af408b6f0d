/*
 * Builds the reward track from the view data and moves the player's progress along it. Drawing at
 * rest goes through showProgress, which sets the steps and the marker to one value. An increment
 * plays as a chain of actions instead, and stopAction closes it by drawing the target value the
 * same way, so a cut-off animation and a finished one end alike. Claims and the pass unlock change
 * the existing steps without a rebuild.
 */
import type { Node } from '#engine/core/Node';
import type { Point } from '#engine/math/geometry';
import { Layout } from '#engine/ui/Layout';
import { Widget } from '#engine/ui/Widget';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { GoldenBootIncrementAnimationVO } from '#game/model/goldenBoot/vo/GoldenBootIncrementAnimationVO';
import type { GoldenBootRewardIdentifierVO } from '#game/model/goldenBoot/vo/GoldenBootRewardIdentifierVO';
import type { GoldenBootStepViewVO } from '#game/model/goldenBoot/vo/GoldenBootStepViewVO';
import type { GoldenBootViewVO } from '#game/model/goldenBoot/vo/GoldenBootViewVO';
import { ModifiedScrollComponent } from '#game/view/component/ModifiedScrollComponent';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { atOnce, inTurn, run, wait } from '#game/view/vl/actions/viewSteps';
import { discard } from '#game/view/vl/core/discard';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { GoldenBootPassViewLogic } from './GoldenBootPassViewLogic';
import { GoldenBootProgressControllerViewLogic } from './GoldenBootProgressControllerViewLogic';
import { GoldenBootStepViewLogic as Step } from './GoldenBootStepViewLogic';

/** Milliseconds. */
const INCREMENT_PRE_DELAY = 500;
/** Where the current step comes to lie, as a share of the view's height from its top. */
const CURRENT_STEP_DEPTH = 0.7;

/** The pass panel, and the track of milestones that grows upward. */
export class GoldenBootRewardTabViewLogic extends ViewLogic {
  static readonly ACTIVATE_CLICKED = GoldenBootPassViewLogic.ACTIVATE_CLICKED;
  static readonly COLLECT_CLICKED = Step.COLLECT_CLICKED;

  private readonly pass = new GoldenBootPassViewLogic(this.viewData.require('ActivatePass'));
  private readonly scrollView = this.viewData.requireComponent(ModifiedScrollComponent, 'ScrollView');
  private readonly container = this.viewData.require('ScrollView/Layout');
  /** Stays the container's last child, so that the marker in it is drawn over every step. */
  private readonly spacer = this.container.require('EmptyStep');
  private readonly marker = new GoldenBootProgressControllerViewLogic(this.spacer.require('CurrentProgress'));
  private steps: Step[] = [];
  private incrementAction: ViewAction | undefined;
  /** Where the animation ends, while it is unfinished. */
  private incrementTarget: number | undefined;

  constructor(node: Node) {
    super(node);
    this.forward(this.pass, GoldenBootPassViewLogic.ACTIVATE_CLICKED);
  }

  setData({ pass, steps, currentProgress }: GoldenBootViewVO): void {
    // Comes before the old steps are discarded, because an unfinished animation still acts on
    // them.
    this.stopAction();
    this.pass.setData(pass);
    for (const step of this.steps) discard(step);
    this.steps = steps.map((step, index) => this.addStep(step, index));
    // The marker's place and the scroll offset are read from node positions and heights, so the
    // layout has to be up to date before the two calls below.
    Widget.alignTree(this.viewData);
    Layout.updateTree(this.container);
    this.showProgress(currentProgress);
    this.scrollToCurrentStep();
  }

  updateState(isActive: boolean, wasActive: boolean): void {
    // Only a real change counts: leaving finishes the animation, entering scrolls to the current
    // step, and a repeated call with the same state leaves both alone.
    if (wasActive && !isActive) this.stopAction();
    else if (isActive && !wasActive) this.scrollToCurrentStep();
  }

  /** The marker climbs from badge to badge, unlocking each, and then up the last bar. */
  playIncrementAnimation({ currentProgress: target }: GoldenBootIncrementAnimationVO): void {
    // Finishes an earlier run first, so that the search for the current step starts from that
    // run's target.
    this.stopAction();
    const from = this.steps.findIndex((step) => step.isCurrentStep());
    const to = this.steps.findIndex((step) => step.isValueInStepRange(target));
    // Without a current step, or with a target that lies in no step's range, nothing is animated
    // and the track stays as it is.
    if (from < 0 || to < 0) return;

    // With milestones 10, 20 and 30, a progress of 12 and a target of 25, the slice holds only
    // step 10: its bar fills to 20, step 20 then receives 25, and the marker blinks. If both
    // values lie in the same step, the slice is empty.
    const climbs = this.steps.slice(from, to).flatMap((step, index) => {
      const next = this.steps[from + index + 1];
      return [
        this.createClimb(step, next.milestone, next),
        run(() => next.setCurrentProgress(target, false)),
        this.marker.createBlinkAnimation(),
      ];
    });
    const last = this.steps[to];
    // In the example above the bar of step 20 now grows to 25. A target of exactly 20 needs no
    // such climb, as the marker already stands there.
    if (last.milestone < target) climbs.push(this.createClimb(last, target, last));

    this.incrementTarget = target;
    this.incrementAction = inTurn(wait(INCREMENT_PRE_DELAY), ...climbs);
    // The natural end takes the same path as an interruption, which draws the final state and
    // clears both fields.
    this.incrementAction.play(() => this.stopAction());
  }

  /** An unfinished animation jumps to its end. */
  stopAction(): void {
    this.incrementAction?.stop();
    // Compared with undefined because 0 is a possible value. Once the target is cleared below,
    // further calls draw nothing.
    if (this.incrementTarget !== undefined) this.showProgress(this.incrementTarget);
    this.incrementAction = undefined;
    this.incrementTarget = undefined;
  }

  claimReward({ milestone, isPremium }: GoldenBootRewardIdentifierVO): void {
    this.stepAt(milestone)?.claimReward(isPremium);
  }

  unlockGoldenPass(): void {
    for (const step of this.steps) step.unlockPremiumReward();
    this.pass.unlockPass();
  }

  getRewardWorldPosition({ milestone, isPremium }: GoldenBootRewardIdentifierVO): Point | undefined {
    return this.stepAt(milestone)?.getRewardWorldPosition(isPremium);
  }

  private get currentStep(): Step | undefined {
    return this.steps.find((step) => step.isCurrentStep());
  }

  /**
   * Milestones serve as the steps' keys. For an unknown one the callers' optional chaining makes a
   * claim do nothing and a position undefined.
   */
  private stepAt(milestone: number): Step | undefined {
    return this.steps.find((step) => step.milestone === milestone);
  }

  private addStep(data: GoldenBootStepViewVO, index: number): Step {
    const step = new Step(BundleAssetsLoader.instantiate(AssetsNames.GOLDEN_BOOT_STEP), data);
    this.forward(step, Step.COLLECT_CLICKED);
    // Inserting at the step's own index pushes the spacer back each time, which keeps it last.
    this.container.insertChild(step.viewData, index);
    return step;
  }

  private showProgress(value: number): void {
    // The steps get the value first, since currentStep asks them which one is current. If none is,
    // the marker is hidden and keeps its old place.
    for (const step of this.steps) step.setCurrentProgress(value, true);
    const { currentStep, marker } = this;
    marker.viewData.active = !!currentStep;
    marker.setData(value);
    if (currentStep) marker.setPosition(currentStep.getProgressWorldPosition(value));
  }

  /** The bar of one step fills up to the value, while the marker moves to where another has it. */
  private createClimb(filling: Step, value: number, reached: Step): ViewAction {
    return atOnce(
      filling.createUpdateProgressAction(value),
      this.marker.createUpdateProgressAction(value, reached.getProgressWorldPosition(value)),
    );
  }

  private scrollToCurrentStep(): void {
    const step = this.currentStep?.viewData;
    if (!step) return;
    const { container, scrollView } = this;
    // Heights count up from the container's bottom and the offset down from its top. With a
    // container of 3000, a view of 1000 and a step at 500, the step lies 2500 below the top; an
    // offset of 3000 - 700 - 500 = 1800 leaves it 700 below the view's upper edge.
    scrollView.scrollToOffset({ x: 0, y: container.height - CURRENT_STEP_DEPTH * scrollView.node.height - step.y });
  }
}
