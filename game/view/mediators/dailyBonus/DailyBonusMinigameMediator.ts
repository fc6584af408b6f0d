/*
 * Lets a scenario drive the daily bonus minigame's animations. A notification starts the intro,
 * the mixing of the targets or the strike, and the view's completion events for the first two send
 * the scenario on.
 */
import { type Interest, on } from '#engine/framework/Mediator';
import { DailyBonusNotifications } from '#game/constants/dailyBonus/DailyBonusNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { DailyBonusMinigameViewLogic } from '#game/view/vl/dailyBonus/DailyBonusMinigameViewLogic';
import { ViewLogicMediator } from '../core/ViewLogicMediator';

export class DailyBonusMinigameMediator extends ViewLogicMediator<DailyBonusMinigameViewLogic> {
  static readonly NAME = MediatorNames.DAILY_BONUS_MINIGAME;

  constructor(view: DailyBonusMinigameViewLogic) {
    super(DailyBonusMinigameMediator.NAME, view);
  }

  override onRegister(): void {
    this.continueOn(DailyBonusMinigameViewLogic.INTRO_COMPLETED, ScenarioNames.DAILY_BONUS_MINIGAME_SCENARIO);
    // Unlike continueOn, which sends a fixed name and drops the event's data, this sends the data
    // as the body. The view's event must therefore carry the name of the scenario to continue.
    this.relay(DailyBonusMinigameViewLogic.TARGETS_MIX_COMPLETED, ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME);
  }

  protected override interests(): Interest[] {
    return [
      on(DailyBonusNotifications.PLAY_VIEW_INTRO_ANIMATION, () => this.viewLogic.playIntro()),
      on(DailyBonusNotifications.PLAY_TARGETS_MIX_ANIMATION, (mix) => this.viewLogic.playTargetsMix(mix)),
      on(DailyBonusNotifications.PLAY_STRIKE, (target) => this.viewLogic.playStrike(target)),
    ];
  }
}
