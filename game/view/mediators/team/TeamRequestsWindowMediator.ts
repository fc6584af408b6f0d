/*
 * Connects the team requests window to the rest of the game through notifications. On registration
 * the window's accept, reject, cancel and info clicks are mapped to team request notifications,
 * and its close click to the team requests scenario. In the other direction, the body of a
 * SET_DATA notification is put into the window.
 */
import { type Interest, on } from '#engine/framework/Mediator';
import { MediatorNames } from '#game/constants/MediatorNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { TeamRequestsNotifications } from '#game/constants/team/TeamRequestsNotifications';
import { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';
import { TeamRequestsWindowViewLogic } from '#game/view/vl/team/requests/TeamRequestsWindowViewLogic';

export class TeamRequestsWindowMediator extends ViewLogicMediator<TeamRequestsWindowViewLogic> {
  static readonly NAME = MediatorNames.TEAM_REQUESTS_WINDOW;

  constructor(view: TeamRequestsWindowViewLogic) {
    super(TeamRequestsWindowMediator.NAME, view);
  }

  override onRegister(): void {
    this.relay(TeamRequestsWindowViewLogic.ACCEPT_CLICKED, TeamRequestsNotifications.ACCEPT_CLICKED);
    this.relay(TeamRequestsWindowViewLogic.REJECT_CLICKED, TeamRequestsNotifications.REJECT_CLICKED);
    this.relay(TeamRequestsWindowViewLogic.CANCEL_CLICKED, TeamRequestsNotifications.CANCEL_CLICKED);
    this.relay(TeamRequestsWindowViewLogic.INFO_CLICKED, TeamRequestsNotifications.INFO_CLICKED);
    // The event's own data is not passed on: UPDATE goes out without a body when the window
    // reports an expiry.
    this.viewLogic.addEventListener(TeamRequestsWindowViewLogic.EXPIRED, () =>
      this.sendNotification(TeamRequestsNotifications.UPDATE),
    );
    this.continueOn(TeamRequestsWindowViewLogic.CLOSE_CLICKED, ScenarioNames.TEAM_REQUESTS_WINDOW_SCENARIO);
  }

  protected override interests(): Interest[] {
    return [on(TeamRequestsNotifications.SET_DATA, (data) => this.viewLogic.setData(data))];
  }
}
