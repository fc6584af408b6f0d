import { MediatorNames } from '#game/constants/MediatorNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';
import { TeamInfoWindowViewLogic } from '#game/view/vl/team/info/TeamInfoWindowViewLogic';

export class TeamInfoWindowMediator extends ViewLogicMediator<TeamInfoWindowViewLogic> {
  static readonly NAME = MediatorNames.TEAM_INFO_WINDOW;

  constructor(view: TeamInfoWindowViewLogic) {
    super(TeamInfoWindowMediator.NAME, view);
  }

  override onRegister(): void {
    this.viewLogic.addEventListener(TeamInfoWindowViewLogic.BACK_CLICKED, this.close, this);
  }

  private close(): void {
    this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, ScenarioNames.TEAM_INFO_WINDOW_SCENARIO);
  }
}
