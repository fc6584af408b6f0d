import { MediatorNames } from '#game/constants/MediatorNames';
import type { PenaltyGameUIViewLogic } from '#game/view/vl/penalty/ui/PenaltyGameUIViewLogic';
import { ViewLogicMediator } from '../core/ViewLogicMediator';

/** Only gives the window the name by which it is removed. */
export class PenaltyGameUIWindowMediator extends ViewLogicMediator<PenaltyGameUIViewLogic> {
  static readonly NAME = MediatorNames.PENALTY_GAME_WINDOW;

  constructor(view: PenaltyGameUIViewLogic) {
    super(PenaltyGameUIWindowMediator.NAME, view);
  }
}
