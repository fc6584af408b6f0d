/*
 * Shows one milestone of a track as a badge, two reward buttons and a bar toward the next
 * milestone. One record fills it at construction. After that, progress comes in two parts: one
 * call switches badge and locks at once, while the bar is either set in the same call or moved by
 * a separate action. Taps on either reward leave through the same forwarded event, and the
 * positions it hands out are in world coordinates.
 */
import type { Node } from '#engine/core/Node';
import type { Point } from '#engine/math/geometry';
import type { GoldenBootStepViewVO } from '#game/model/goldenBoot/vo/GoldenBootStepViewVO';
import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';
import { GoldenBootRewardButtonViewLogic as RewardButton } from './GoldenBootRewardButtonViewLogic';
import { GoldenBootStepProgressBarViewLogic } from './GoldenBootStepProgressBarViewLogic';

const ABOVE_BADGE = 80;

/** A milestone with its two rewards, and the bar that leads on to the next one. */
export class GoldenBootStepViewLogic extends ViewLogic {
  static readonly COLLECT_CLICKED = RewardButton.COLLECT_CLICKED;

  readonly milestone: number;

  /**
   * Undefined on the last step, whose bar is hidden and whose range has no upper end.
   */
  private readonly nextMilestone: number | undefined;
  private readonly bar = new GoldenBootStepProgressBarViewLogic(this.viewData.require('ProgressBar'));
  private readonly freeReward = new RewardButton(this.viewData.require('FreeReward'), false);
  private readonly premiumReward = new RewardButton(this.viewData.require('PremiumReward'), true);
  private currentValue = 0;

  constructor(node: Node, { milestone, nextMilestone, currentValue, freeReward, premiumReward }: GoldenBootStepViewVO) {
    super(node);
    this.milestone = milestone;
    this.nextMilestone = nextMilestone;
    this.freeReward.setData(freeReward);
    this.premiumReward.setData(premiumReward);
    this.bar.setData(milestone, nextMilestone, currentValue);
    // The badge is as wide as its text, and a single digit would leave it less than round.
    setLabel(node, 'Milestone/Label', milestone < 10 ? ` ${milestone} ` : milestone);
    // The bar already stands at this value through its own setData, so only badge and locks remain
    // to be set.
    this.setCurrentProgress(currentValue, false);
    for (const button of [this.freeReward, this.premiumReward]) this.forward(button, RewardButton.COLLECT_CLICKED);
  }

  isCurrentStep(): boolean {
    return this.isValueInStepRange(this.currentValue);
  }

  /**
   * The upper end is excluded, so neighbours never claim the same value: with milestones 10 and
   * 20, 19 belongs to this step and 20 to the next.
   */
  isValueInStepRange(value: number): boolean {
    return this.milestone <= value && (!this.nextMilestone || value < this.nextMilestone);
  }

  /** On the bar, or else on the badge; beyond the last milestone right above it, so that it can still be read. */
  getProgressWorldPosition(value: number): Point {
    if (!this.nextMilestone && value > this.milestone) return this.viewData.toWorld({ x: 0, y: ABOVE_BADGE });
    return this.bar.getProgressWorldPosition(value) ?? this.viewData.worldPosition;
  }

  getRewardWorldPosition(isPremium: boolean): Point {
    return this.buttonOf(isPremium).getRewardWorldPosition();
  }

  /**
   * Moves the bar alone. Badge, locks and the stored value wait for setCurrentProgress.
   */
  createUpdateProgressAction(value: number): ViewAction {
    return this.bar.createUpdateTween(value);
  }

  /**
   * Pass false for withBar when the bar is moved by the action, or it would jump to the end first.
   */
  setCurrentProgress(value: number, withBar: boolean): void {
    const isAhead = value < this.milestone;
    this.currentValue = value;
    this.viewData.requireComponent(MultiSpriteComponent, 'Milestone').selectedSprite = isAhead ? 0 : 1;
    this.freeReward.locked = isAhead;
    this.premiumReward.locked = isAhead;
    if (withBar) this.bar.currentProgress = value;
  }

  claimReward(isPremium: boolean): void {
    this.buttonOf(isPremium).claimReward();
  }

  unlockPremiumReward(): void {
    this.premiumReward.unlockPremium();
  }

  private buttonOf(isPremium: boolean): RewardButton {
    return isPremium ? this.premiumReward : this.freeReward;
  }
}
