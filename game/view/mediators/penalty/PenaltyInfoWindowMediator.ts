/*
 * Ties the penalty info window to the scenario whose name is passed in at construction, so that
 * closing the window continues it.
 */
import { MediatorNames } from '#game/constants/MediatorNames';
import { PenaltyInfoWindowViewLogic } from '#game/view/vl/penalty/PenaltyInfoWindowViewLogic';
import { AbstractWindowAnimatedUIMediator } from '../ui/AbstractWindowAnimatedUIMediator';

export class PenaltyInfoWindowMediator extends AbstractWindowAnimatedUIMediator<PenaltyInfoWindowViewLogic> {
  static readonly NAME = MediatorNames.PENALTY_INFO_WINDOW;

  constructor(view: PenaltyInfoWindowViewLogic, scenarioName: string) {
    super(PenaltyInfoWindowMediator.NAME, view, scenarioName);
  }

  override onRegister(): void {
    super.onRegister();
    // The method is handed over unbound, so the last argument supplies the mediator as its
    // context.
    this.view.addEventListener(PenaltyInfoWindowViewLogic.CLOSE_CLICKED, this.continueScenario, this);
  }
}
