/*
 * Holds back SEASON_ENDED_SCENARIO until the player confirms the season ended window.
 */
import { MediatorNames } from '#game/constants/MediatorNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';
import { SeasonEndedWindowViewLogic } from '#game/view/vl/season/SeasonEndedWindowViewLogic';

export class SeasonEndedWindowMediator extends ViewLogicMediator<SeasonEndedWindowViewLogic> {
  static readonly NAME = MediatorNames.SEASON_ENDED_WINDOW;

  constructor(view: SeasonEndedWindowViewLogic) {
    super(SeasonEndedWindowMediator.NAME, view);
  }

  override onRegister(): void {
    // The scenario is fixed here rather than passed in, so the window can serve only this one.
    this.continueOn(SeasonEndedWindowViewLogic.OK_CLICKED, ScenarioNames.SEASON_ENDED_SCENARIO);
  }
}
