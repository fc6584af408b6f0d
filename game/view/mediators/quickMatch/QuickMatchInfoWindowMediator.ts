/*
 * Lets the quick match info window continue the scenario it was created for: its close click leads
 * to the inherited continueScenario.
 */
import { MediatorNames } from '#game/constants/MediatorNames';
import { QuickMatchInfoWindowViewLogic } from '../../vl/quickMatch/QuickMatchInfoWindowViewLogic';
import { AbstractWindowAnimatedUIMediator } from '../ui/AbstractWindowAnimatedUIMediator';

export class QuickMatchInfoWindowMediator extends AbstractWindowAnimatedUIMediator<QuickMatchInfoWindowViewLogic> {
  static readonly NAME = MediatorNames.QUICK_MATCH_INFO_WINDOW;

  constructor(view: QuickMatchInfoWindowViewLogic, scenarioName: string) {
    super(QuickMatchInfoWindowMediator.NAME, view, scenarioName);
  }

  override onRegister(): void {
    // Keeps the base's registration work, which this override would otherwise replace, and adds
    // the close listener after it.
    super.onRegister();
    this.view.addEventListener(QuickMatchInfoWindowViewLogic.CLOSE_CLICKED, this.continueScenario, this);
  }
}
