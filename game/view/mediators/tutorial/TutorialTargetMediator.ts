/*
 * Lets a mediator answer where the tutorial hand should point by passing the question on to its
 * view, unchanged. The type parameter limits subclasses to views that can answer it, and an
 * omitted `targetId` reaches the view as undefined.
 */
import type { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';
import type { ITutorialHandTargetProvider, TargetPlaces } from '#game/view/vl/tutorial/ITutorialHandTargetProvider';
import type { TutorialAnnotationTargetProviderViewLogic } from '#game/view/vl/tutorial/TutorialAnnotationTargetProviderViewLogic';

/** Base of the mediators whose view holds a control at which the tutorial may point. */
export class TutorialTargetMediator<View extends TutorialAnnotationTargetProviderViewLogic>
  extends ViewLogicMediator<View>
  implements ITutorialHandTargetProvider
{
  getTutorialHandTargetData(target: TutorialAnnotationOverlayViewTarget, targetId?: number): TargetPlaces {
    return this.viewLogic.getTutorialHandTargetData(target, targetId);
  }
}
