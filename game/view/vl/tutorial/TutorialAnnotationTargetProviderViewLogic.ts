import { engine } from '#engine/core/Engine';
import type { Node } from '#engine/core/Node';
import type { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { type ITutorialHandTargetProvider, placeOn, type TargetPlaces } from './ITutorialHandTargetProvider';

export type TutorialHandTarget = Node | readonly Node[] | null;

/** Base of the views that hold a control at which the tutorial may point. */
export class TutorialAnnotationTargetProviderViewLogic extends ViewLogic implements ITutorialHandTargetProvider {
  /** `targetId` is an index into a list of the view, for the targets that come in lists. */
  getTutorialHandTarget(_target: TutorialAnnotationOverlayViewTarget, _targetId?: number): TutorialHandTarget {
    return null;
  }

  getTutorialHandTargetData(target: TutorialAnnotationOverlayViewTarget, targetId?: number): TargetPlaces {
    const answer = this.getTutorialHandTarget(target, targetId);
    const canvas = engine.scenes.current?.find('Canvas');
    if (!answer || !canvas) return null;
    return 'worldPosition' in answer ? placeOn(canvas, answer) : answer.map((node) => placeOn(canvas, node));
  }
}
