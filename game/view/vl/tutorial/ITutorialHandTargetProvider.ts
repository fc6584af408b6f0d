import type { Point } from '#engine/math/geometry';
import type { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';

/** A view, or its mediator, that tells the tutorial where a control lies. */
export interface ITutorialHandTargetProvider {
  /** In the space of the scene's canvas; null for a target that it does not hold. */
  getTutorialHandTargetData(target: TutorialAnnotationOverlayViewTarget, targetId?: number): Point | Point[] | null;
}
