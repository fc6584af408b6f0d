/*
 * Runs the trophy reward window on top of the shared window animation handling, and tells where
 * flying icons of a given type start by asking the view. The scenario to continue is chosen by
 * whoever creates the mediator.
 */
import type { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { MediatorNames } from '#game/constants/MediatorNames';
import type { FlyingIconSource } from '#game/model/flyingIcon/FlyingIconSource';
import type { FlyingIconTargetVO } from '#game/model/flyingIcon/vo/FlyingIconTargetVO';
import { TrophyRewardWindowViewLogic } from '../../vl/trophy/TrophyRewardWindowViewLogic';
import { AbstractWindowAnimatedUIMediator } from '../ui/AbstractWindowAnimatedUIMediator';

export class TrophyRewardWindowMediator
  extends AbstractWindowAnimatedUIMediator<TrophyRewardWindowViewLogic>
  implements FlyingIconSource
{
  static readonly NAME = MediatorNames.TROPHY_REWARD_WINDOW;

  constructor(view: TrophyRewardWindowViewLogic, scenarioName: string) {
    super(TrophyRewardWindowMediator.NAME, view, scenarioName);
  }

  getFlyingIconSource(type: FlyingIconType): FlyingIconTargetVO {
    return this.view.getFlyingIconSource(type);
  }

  override onRegister(): void {
    // The base listens here for the end of the window's clips; without this call they would no
    // longer continue the scenario.
    super.onRegister();
    this.view.addEventListener(TrophyRewardWindowViewLogic.OK_CLICKED, this.continueScenario, this);
  }
}
