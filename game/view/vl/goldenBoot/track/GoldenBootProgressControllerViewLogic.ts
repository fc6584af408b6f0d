import { Animation } from '#engine/animation/Animation';
import type { Node } from '#engine/core/Node';
import type { Point } from '#engine/math/geometry';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { inTurn, playClip, run } from '#game/view/vl/actions/viewSteps';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { AnimatedNumberLabelViewLogic } from '#game/view/vl/label/AnimatedNumberLabelViewLogic';
import { glide, TWEEN_TIME } from './glide';

/** The marker that shows on the track how many boots the player has. */
export class GoldenBootProgressControllerViewLogic extends ViewLogic {
  private readonly animation = this.viewData.requireComponent(Animation);
  private readonly number = new AnimatedNumberLabelViewLogic(this.viewData.require('Content/Label'));

  constructor(node: Node) {
    super(node);
    this.number.setTweenDuration(TWEEN_TIME);
  }

  /** Also ends a count or a blink. */
  setData(value: number): void {
    this.number.stop();
    this.number.setData(value);
    this.viewData.require('Content').scale = 1;
  }

  setPosition(worldPoint: Point): void {
    this.viewData.worldPosition = worldPoint;
  }

  /** The point is taken into the track's space at once, so that scrolling does not disturb the way there. */
  createUpdateProgressAction(value: number, worldPoint: Point): ViewAction {
    const { y } = this.viewData.parent?.toLocal(worldPoint) ?? worldPoint;
    return inTurn(
      run(() => this.number.setValueAnimated(value)),
      glide(this.viewData, { y }),
    );
  }

  createBlinkAnimation(): ViewAction {
    return playClip(this.animation);
  }
}
