/*
 * Connects the credits window to the scenario it was opened from, which goes on when the player
 * closes the window.
 */
import { MediatorNames } from '#game/constants/MediatorNames';
import { AbstractWindowAnimatedUIMediator } from '#game/view/mediators/ui/AbstractWindowAnimatedUIMediator';
import { CreditsWindowViewLogic } from '#game/view/vl/settings/CreditsWindowViewLogic';

export class CreditsWindowMediator extends AbstractWindowAnimatedUIMediator<CreditsWindowViewLogic> {
  static readonly NAME = MediatorNames.CREDITS_WINDOW;

  constructor(view: CreditsWindowViewLogic, scenarioName: string) {
    super(CreditsWindowMediator.NAME, view, scenarioName);
  }

  override onRegister(): void {
    // Has to stay: the base's registration work would not run without it.
    super.onRegister();
    this.view.addEventListener(CreditsWindowViewLogic.CLOSE_CLICKED, this.continueScenario, this);
  }
}
