import { MediatorNames } from '#game/constants/MediatorNames';
import { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';
import type { TutorialHandViewLogic } from '#game/view/vl/tutorial/TutorialHandViewLogic';

/** Only holds the hand, so that it can be removed by name. */
export class TutorialHandMediator extends ViewLogicMediator<TutorialHandViewLogic> {
  static readonly NAME = MediatorNames.TUTORIAL_HAND;

  constructor(viewLogic: TutorialHandViewLogic) {
    super(TutorialHandMediator.NAME, viewLogic);
  }
}
