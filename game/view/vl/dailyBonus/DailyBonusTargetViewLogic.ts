/*
 * Wraps one 3D target, which waits at the start of its appearing clip until `playAppear`. The
 * shatter is handed out as an action for the caller to time.
 */
import { Animation } from '#engine/animation/Animation';
import type { Node } from '#engine/core/Node';
import type { Vec3 } from '#engine/math/Vec3';
import type { ViewAction } from '../actions/ViewAction';
import { playClip } from '../actions/viewSteps';
import { ViewLogic } from '../core/ViewLogic';

/**
 * Cut from the node's name to get the place: 'AimTopMid' becomes 'TopMid'. The rest of the name
 * must match the ending of a strike clip of the ball.
 */
const TARGET_NODE_PREFIX = 'Aim';
const APPEAR_ANIMATION = 'Aim_appear';
const SHATTER_ANIMATION = 'Aim_shatter';

/** One of the round targets that hover before the goal. */
export class DailyBonusTargetViewLogic extends ViewLogic {
  /** Its place, such as "TopMid". */
  readonly name = this.viewData.name.slice(TARGET_NODE_PREFIX.length);

  private readonly animation = this.viewData.requireComponent(Animation, 'Aim');

  constructor(
    node: Node,
    readonly id: number,
  ) {
    super(node);
    // Holds the target in the clip's first frame, so that it does not stand there fully shown
    // before the intro.
    this.animation.pose(APPEAR_ANIMATION, 0);
  }

  playAppear(): void {
    this.animation.play(APPEAR_ANIMATION);
  }

  createShatterAnimation(): ViewAction {
    return playClip(this.animation, SHATTER_ANIMATION);
  }

  getWorldPosition(): Vec3 {
    return this.viewData.worldPosition;
  }
}
