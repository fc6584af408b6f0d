/*
 * Lets a scenario show the trophy effect and wait for it. A PLAY_ANIMATION notification brings the
 * trophy, which is handed to the view to play; when the view reports that the animation has
 * completed, the trophy effect scenario is the one named to go on.
 */
import { type Interest, on } from '#engine/framework/Mediator';
import { MediatorNames } from '#game/constants/MediatorNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { TrophyAppearFxNotifications } from '#game/constants/trophy/TrophyAppearFxNotifications';
import { TrophyAppearFxViewLogic } from '../../vl/trophy/TrophyAppearFxViewLogic';
import { ViewLogicMediator } from '../core/ViewLogicMediator';

export class TrophyAppearFxMediator extends ViewLogicMediator<TrophyAppearFxViewLogic> {
  static readonly NAME = MediatorNames.TROPHY_APPEAR_FX;

  constructor(view: TrophyAppearFxViewLogic) {
    super(TrophyAppearFxMediator.NAME, view);
  }

  override onRegister(): void {
    this.continueOn(TrophyAppearFxViewLogic.ANIMATION_COMPLETED, ScenarioNames.TROPHY_APPEAR_FX_SCENARIO);
  }

  protected override interests(): Interest[] {
    return [on(TrophyAppearFxNotifications.PLAY_ANIMATION, (trophy) => this.viewLogic.playAnimation(trophy))];
  }
}
