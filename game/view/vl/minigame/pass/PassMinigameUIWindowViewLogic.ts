/*
 * Runs the interface of the pass game by turning calls from outside into animations of the
 * targets, and taps into events. A stage goes through appearance, a click, the reveal of rewards
 * and a fade of the targets; the whole window fades at the end. These animations share one slot,
 * so starting one stops the one before, and those that others wait for announce their end with an
 * event. Goods are passed on to the list of totals, while flying icons get their start from a
 * target and their end from the distance bar.
 */
import { Easing } from '@tweenjs/tween.js';
import type { Node } from '#engine/core/Node';
import type { Point } from '#engine/math/geometry';
import type { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import type { FlyingIconPayloadVO } from '#game/model/flyingIcon/vo/FlyingIconPayloadVO';
import type { FlyingIconTargetVO } from '#game/model/flyingIcon/vo/FlyingIconTargetVO';
import type { GoldenSkinVO } from '#game/model/goldenBoot/vo/GoldenSkinVO';
import type { DistanceProgressBarVO } from '#game/model/matchUI/vo/DistanceProgressBarVO';
import type { PassRevealRewardVO } from '#game/model/minigame/pass/vo/PassRevealRewardVO';
import type { PassTargetClickedVO } from '#game/model/minigame/pass/vo/PassTargetClickedVO';
import type { GoodsIncrementVO } from '#game/model/score/vo/GoodsIncrementVO';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import { Event, eventName, type SignalName } from '#game/utils/Event';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { atOnce, inTurn, tweenTo, wait } from '#game/view/vl/actions/viewSteps';
import { DistanceProgressBarViewLogic } from '#game/view/vl/matchUI/DistanceProgressBarViewLogic';
import {
  TutorialAnnotationTargetProviderViewLogic,
  type TutorialHandTarget,
} from '#game/view/vl/tutorial/TutorialAnnotationTargetProviderViewLogic';
import { PassMinigameTotalRewardListViewLogic } from './PassMinigameTotalRewardListViewLogic';
import { PassTargetUIViewLogic } from './PassTargetUIViewLogic';

// Milliseconds.
const APPEARANCE_DURATION = 250;
const TARGET_FADE_DURATION = 150;
const REVEAL_DURATION = 250;
const REVEAL_OTHERS_DELAY = 150;
const CONTINUE_BUTTON_APPEAR_DURATION = 150;
const FADE_DURATION = 150;

/** Over the pass scene: a target for each team-mate, the distance bar, and at the end the Continue button. */
export class PassMinigameUIWindowViewLogic extends TutorialAnnotationTargetProviderViewLogic {
  static readonly TARGET_CLICKED = eventName<PassTargetClickedVO>('targetClicked');
  static readonly TARGETS_APPEARED = 'targetsAppears';
  static readonly REVEAL_COMPLETED = 'revealCompleted';
  static readonly CONTINUE_CLICKED = 'continueClicked';
  static readonly FADE_COMPLETED = 'fadeCompleted';

  readonly progressBar = new DistanceProgressBarViewLogic(this.viewData.require('TopContainer/DistanceProgressBar'));

  /**
   * A target's id is its index among the children of the Target node. Positions and rewards are
   * looked up by that id, so the order of the children must match them.
   */
  private readonly targets = this.viewData
    .require('Target')
    .children.map((node, index) => new PassTargetUIViewLogic(node, index));
  private readonly totals = new PassMinigameTotalRewardListViewLogic(
    this.viewData.require('TopContainer/TotalReward/Layout'),
  );
  private readonly continueButton = this.viewData.require('ButtonContinue');
  /**
   * Held apart from the shared action, so that play() does not stop the button's fade when another
   * animation starts.
   */
  private buttonFade: ViewAction | undefined;
  private action: ViewAction | undefined;

  constructor(node: Node, distance: DistanceProgressBarVO, skin: GoldenSkinVO | null) {
    super(node);
    this.progressBar.setData(distance);
    this.progressBar.loadBallGoldenSkin(skin);
    for (const target of this.targets) {
      target.addEventListener(PassTargetUIViewLogic.CLICKED, ({ data }) => this.onTargetClicked(data), this);
    }
    this.dispatchAndLockOnTap('ButtonContinue', PassMinigameUIWindowViewLogic.CONTINUE_CLICKED);
  }

  /**
   * The targets start out locked, so clicks are reported only after this has been set to false.
   */
  set locked(value: boolean) {
    for (const target of this.targets) target.locked = value;
  }

  /**
   * Goes through all the targets and not just the active ones, because the appearance itself
   * decides who takes part: a null position switches a target off for this stage.
   */
  playTargetAppearanceAnimation(positions: readonly (Point | null)[]): void {
    const appear = (target: PassTargetUIViewLogic) =>
      target.createTargetAppearanceAction(positions[target.id], APPEARANCE_DURATION);
    this.play(atOnce(...this.targets.map(appear)), PassMinigameUIWindowViewLogic.TARGETS_APPEARED);
  }

  /**
   * No event marks the end of this fade. The targets remain in activeTargets until the next
   * appearance sets them anew.
   */
  playTargetFadeAnimation(): void {
    this.play(atOnce(...this.activeTargets.map((target) => target.createFadeAction(TARGET_FADE_DURATION))));
  }

  /** The picked option first, then what the others would have brought. */
  revealTargetRewards({ selectedTarget, rewards }: PassRevealRewardVO): void {
    // With targets 0, 1 and 2 active and 1 selected, target 1 is revealed for 250 ms, then comes a
    // pause of 150 ms, then 0 and 2 appear together for 250 ms, so the completion event follows
    // after about 650 ms.
    const isOther = ({ id }: PassTargetUIViewLogic) => id !== selectedTarget;
    for (const target of this.activeTargets) target.setRewardData(rewards[target.id], !isOther(target));
    const reveal = (others: boolean) =>
      this.activeTargets
        .filter((target) => isOther(target) === others)
        .map((target) => target.createRevealAction(REVEAL_DURATION, others));
    this.play(
      inTurn(...reveal(false), wait(REVEAL_OTHERS_DELAY), atOnce(...reveal(true))),
      PassMinigameUIWindowViewLogic.REVEAL_COMPLETED,
    );
  }

  /**
   * Counters are switched on here and never off, so those of earlier stages stay in the row.
   */
  prepareRewardUI(rewards: readonly GoodsRewardVO[]): void {
    for (const { type } of rewards) this.totals.setCounterVisible(type, true);
    this.totals.updateLayout();
  }

  addRewardByIcon(goods: GoodsIncrementVO): void {
    this.totals.addGoodsViaIcon(goods);
  }

  showContinueButton(): void {
    // The button becomes active at zero opacity, so it does not flash up before the tween starts.
    const button = Object.assign(this.continueButton, { active: true, opacity: 0 });
    this.buttonFade = tweenTo(button, { opacity: 255 }, CONTINUE_BUTTON_APPEAR_DURATION, Easing.Quadratic.InOut);
    this.buttonFade.play();
  }

  playUIFade(): void {
    // At time over the targets are still open, and a pick would stop this fade for good.
    this.locked = true;
    this.play(tweenTo(this.viewData, { opacity: 0 }, FADE_DURATION), PassMinigameUIWindowViewLogic.FADE_COMPLETED);
  }

  getFlyingIconSource(type: FlyingIconType, payload?: FlyingIconPayloadVO): FlyingIconTargetVO | undefined {
    // Without a payload no id matches, and the result is undefined.
    return this.targets.find(({ id }) => id === payload?.targetId)?.getFlyingIconSource(type);
  }

  getFlyingIconDestination(type: FlyingIconType): Point | undefined {
    return this.progressBar.getFlyingIconDestination(type);
  }

  /**
   * The overlay case points at a single target, the first by default, whether or not it takes part
   * in the stage. The targets case gives the nodes of all the active ones, and anything else gives
   * null.
   */
  override getTutorialHandTarget(target: TutorialAnnotationOverlayViewTarget, targetId = 0): TutorialHandTarget {
    const { PASS_MINIGAME_OVERLAY, PASS_MINIGAME_TARGETS } = TutorialAnnotationOverlayViewTarget;
    if (target === PASS_MINIGAME_OVERLAY) return this.targets[targetId]?.getNode() ?? null;
    return target === PASS_MINIGAME_TARGETS ? this.activeTargets.map((shown) => shown.getNode()) : null;
  }

  /**
   * Goes by taking part in the stage, so targets whose buttons have already given way to rewards
   * still count.
   */
  private get activeTargets(): PassTargetUIViewLogic[] {
    return this.targets.filter(({ active }) => active);
  }

  /** One animation at a time. */
  private play(action: ViewAction, completedEvent?: SignalName): void {
    this.action?.stop();
    this.action = action;
    action.play(() => completedEvent && this.dispatchEvent(new Event(completedEvent)));
  }

  private onTargetClicked(target: number): void {
    // Unlike activeTargets, this goes by the buttons showing at the moment of the click, so the
    // event lists the options that were open.
    const activeTargets = this.targets.filter(({ targetActive }) => targetActive).map(({ id }) => id);
    this.dispatchEvent(new Event(PassMinigameUIWindowViewLogic.TARGET_CLICKED, { target, activeTargets }));
  }
}
