/*
 * Lets the player leave the team info window: a click on back continues TEAM_INFO_WINDOW_SCENARIO.
 */
import { MediatorNames } from '#game/constants/MediatorNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';
import { TeamInfoWindowViewLogic } from '#game/view/vl/team/info/TeamInfoWindowViewLogic';

export class TeamInfoWindowMediator extends ViewLogicMediator<TeamInfoWindowViewLogic> {
  static readonly NAME = MediatorNames.TEAM_INFO_WINDOW;

  constructor(view: TeamInfoWindowViewLogic) {
    super(TeamInfoWindowMediator.NAME, view);
  }

  override onRegister(): void {
    // This is the mediator's only link to the view; it takes in no notifications of its own to
    // fill the window.
    this.continueOn(TeamInfoWindowViewLogic.BACK_CLICKED, ScenarioNames.TEAM_INFO_WINDOW_SCENARIO);
  }
}
