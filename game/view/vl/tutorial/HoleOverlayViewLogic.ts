import { Easing } from '@tweenjs/tween.js';
import type { Node } from '#engine/core/Node';
import type { Point } from '#engine/math/geometry';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { TutorialAnnotationHoleOverlayAnimation } from '#game/constants/tutorial/TutorialAnnotationHoleOverlayAnimation';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { HoleOverlayComponent } from '#game/view/component/HoleOverlayComponent';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { tweenTo } from '#game/view/vl/actions/viewSteps';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';

/** Darkens the screen but for a hole around one control. */
export class HoleOverlayViewLogic extends ViewLogic {
  /** How much wider the hole is while the darkness has faded. */
  static readonly OVERLAY_MULTIPLIER = 3;

  private readonly hole = this.viewData.requireComponent(HoleOverlayComponent);
  private readonly darkness = this.hole.opacity;
  private readonly radius: Point;

  /** Adds the overlay to the parent, ready to appear. The position is in world space. */
  constructor(
    parent: Node,
    position: Point,
    radius: number | Point,
    animation?: TutorialAnnotationHoleOverlayAnimation,
  ) {
    super(BundleAssetsLoader.instantiate(AssetsNames.HOLE_OVERLAY));
    this.radius = typeof radius === 'number' ? { x: radius, y: radius } : radius;
    parent.addChild(this.viewData);
    this.viewData.setPosition(position.x, position.y);
    const closesIn = animation === TutorialAnnotationHoleOverlayAnimation.IN;
    Object.assign(this.hole, closesIn ? this.faded : this.look(0, this.darkness));
  }

  createAppear(milliseconds: number): ViewAction {
    return tweenTo(this.hole, this.look(1, this.darkness), milliseconds, Easing.Quadratic.InOut);
  }

  /** From wherever the appear has got to. */
  createDisappear(milliseconds: number): ViewAction {
    return tweenTo(this.hole, this.faded, milliseconds, Easing.Quadratic.InOut);
  }

  private get faded() {
    return this.look(HoleOverlayViewLogic.OVERLAY_MULTIPLIER, 0);
  }

  private look(size: number, opacity: number) {
    return { radiusX: this.radius.x * size, radiusY: this.radius.y * size, opacity };
  }
}
