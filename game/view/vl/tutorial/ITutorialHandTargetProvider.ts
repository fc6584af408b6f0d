import type { Node } from '#engine/core/Node';
import type { Point, Size } from '#engine/math/geometry';
import type { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';

/** A control's anchor, in the space of the scene's canvas, and its size. */
export interface TargetPlace extends Point, Size {}

/** Null for a target that is not there. */
export type TargetPlaces = TargetPlace | TargetPlace[] | null;

/** A view, or its mediator, that tells the tutorial where a control lies. */
export interface ITutorialHandTargetProvider {
  getTutorialHandTargetData(target: TutorialAnnotationOverlayViewTarget, targetId?: number): TargetPlaces;
}

export function placeOn(canvas: Node, control: Node): TargetPlace {
  const { x, y } = canvas.toLocal(control.worldPosition);
  const { width, height } = control.worldBox;
  return { x, y, width, height };
}
