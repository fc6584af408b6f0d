import type { Point } from '#engine/math/geometry';
import type { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';

/** Where an annotation cuts its hole, and how large. */
export class TutorialOverlayVO {
  static readonly RADIUS_DEFAULT = 100;

  /** In design units: a number for a circle, a pair for an ellipse. */
  readonly radius: number | Point;

  constructor(
    readonly targetType: TutorialAnnotationOverlayViewTarget,
    radius?: number | Point,
    /** An index into the list that the answering view holds. */
    readonly targetId?: number,
  ) {
    this.radius = radius || TutorialOverlayVO.RADIUS_DEFAULT;
  }
}
