import { type Interest, on } from '#engine/framework/Mediator';
import { MediatorNames } from '#game/constants/MediatorNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { TrophyAppearFxNotifications } from '#game/constants/season/TrophyAppearFxNotifications';
import { TrophyAppearFxViewLogic } from '../../vl/trophy/TrophyAppearFxViewLogic';
import { ViewLogicMediator } from '../core/ViewLogicMediator';

export class TrophyAppearFxMediator extends ViewLogicMediator<TrophyAppearFxViewLogic> {
  static readonly NAME = MediatorNames.TROPHY_APPEAR_FX;

  constructor(view: TrophyAppearFxViewLogic) {
    super(TrophyAppearFxMediator.NAME, view);
  }

  override onRegister(): void {
    this.viewLogic.addEventListener(TrophyAppearFxViewLogic.ANIMATION_COMPLETED, this.continueScenario, this);
  }

  protected override interests(): Interest[] {
    return [on(TrophyAppearFxNotifications.PLAY_ANIMATION, (trophy) => this.viewLogic.playAnimation(trophy))];
  }

  private continueScenario(): void {
    this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, ScenarioNames.TROPHY_APPEAR_FX_SCENARIO);
  }
}
