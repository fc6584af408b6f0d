/*
 * Shows one reward on the flat layer, with clips for coming and going and a move to the middle for
 * the prize. The view's own node takes the taps, while the animated picture is a child, held at
 * the start of its clip until `playAppear`. Scale is shared state: `small`, the disappearing tween
 * and the move to the centre all write it.
 */
import { Easing } from '@tweenjs/tween.js';
import { Animation } from '#engine/animation/Animation';
import type { Node } from '#engine/core/Node';
import type { Point } from '#engine/math/geometry';
import type { Vec3 } from '#engine/math/Vec3';
import { Label } from '#engine/text/Label';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import { MultiSpriteComponent } from '../../component/MultiSpriteComponent';
import type { ViewAction } from '../actions/ViewAction';
import { atOnce, playClip, tweenTo } from '../actions/viewSteps';
import { ViewLogic } from '../core/ViewLogic';

const APPEAR_ANIMATION = 'AppearAnimation';
const DISAPPEAR_ANIMATION = 'DisappearAnimation';
const TWEEN_DURATION = 400;
const SMALL_SCALE = 0.7;
const NORMAL_SCALE = 1;

/** Lies over a 3D target: takes its taps, also while unseen, and shows its reward. */
export class DailyBonusUITargetViewLogic extends ViewLogic {
  static readonly CLICKED = 'clicked';

  private readonly animation = this.viewData.requireComponent(Animation, 'Animation');
  private readonly icon = this.viewData.requireComponent(MultiSpriteComponent, 'Animation/Icon');
  /**
   * Built once and kept, so that `playAppear` can stop it. It uses `animation` and therefore has
   * to be declared after it.
   */
  private readonly disappear = atOnce(
    playClip(this.animation, DISAPPEAR_ANIMATION),
    tweenTo(this.viewData, { scale: SMALL_SCALE }, TWEEN_DURATION, Easing.Quadratic.InOut),
  );

  constructor(node: Node) {
    super(node);
    this.animation.pose(APPEAR_ANIMATION, 0);
    this.dispatchOnTap(node, DailyBonusUITargetViewLogic.CLICKED);
  }

  get active(): boolean {
    return this.viewData.active;
  }
  set active(value: boolean) {
    this.viewData.active = value;
  }

  set small(value: boolean) {
    // Takes effect at once, without a tween. The intro shows targets at 0.7, and the move to the
    // centre brings the prize up to 1.
    this.viewData.scale = value ? SMALL_SCALE : NORMAL_SCALE;
  }

  set selected(value: boolean) {
    this.viewData.requireComponent(MultiSpriteComponent, 'Animation/Frame').selectedSprite = value ? 1 : 0;
  }

  /** @param point on the screen */
  setPosition(point: Point): void {
    this.viewData.worldPosition = point;
  }

  /** Without a reward the frame stays empty. */
  setReward(reward: GoodsRewardVO | null | undefined): void {
    const label = this.viewData.requireComponent(Label, 'Animation/Label');
    // Label and icon are switched together, and this comes before the early return so that an
    // earlier reward is hidden too.
    label.node.active = this.icon.node.active = !!reward;
    if (!reward) return;
    // A value of 50 reads '+50'.
    label.string = `+${reward.value}`;
    const path = AssetsNames.getGoodsIcon(reward.type);
    // The icon is found by comparing asset paths, so the sprites set on the component must include
    // a picture for the reward's type; otherwise the index is -1. Slots without a picture are
    // passed over.
    this.icon.selectedSprite = this.icon.sprites.findIndex((picture) => picture?.path === path);
  }

  playAppear(): void {
    // A disappearance still running would go on shrinking the node and compete with the appearing
    // clip on the same animation.
    this.disappear.stop();
    this.animation.play(APPEAR_ANIMATION);
  }

  playDisappear(): void {
    this.disappear.play();
  }

  createTransitionToCenterAction(): ViewAction {
    // The position is relative to the parent, so 0, 0 is the parent's origin and not a point on
    // the screen.
    return tweenTo(this.viewData, { x: 0, y: 0, scale: NORMAL_SCALE }, TWEEN_DURATION, Easing.Quadratic.InOut);
  }

  getIconWorldPosition(): Vec3 {
    // Taken from the picture and not the whole view, so that a flying icon sets off from where the
    // reward is seen.
    return this.icon.node.worldPosition;
  }
}
