/*
 * Connects the team transfer window, and the team list nested in it, to the game's notifications.
 * Clicks leave by the routes set up on registration, some under transfer names and some under the
 * general team names. Data comes back through the interests: those for the list are shared with
 * its other hosts, while the rest feed the window itself. Closing leads to the transfer scenario.
 */
import type { Interest } from '#engine/framework/Mediator';
import { on } from '#engine/framework/Mediator';
import { MediatorNames } from '#game/constants/MediatorNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { SeasonNotifications } from '#game/constants/season/SeasonNotifications';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { TeamTransferNotifications } from '#game/constants/team/TeamTransferNotifications';
import { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';
import { TeamSelectionViewLogic } from '#game/view/vl/team/selection/TeamSelectionViewLogic';
import { TeamTransferWindowViewLogic } from '#game/view/vl/team/transfer/TeamTransferWindowViewLogic';
import { returnToSample, teamListInterests } from './teamSelectionRoutes';

export class TeamTransferWindowMediator extends ViewLogicMediator<TeamTransferWindowViewLogic> {
  static readonly NAME = MediatorNames.TEAM_TRANSFER_WINDOW;

  constructor(view: TeamTransferWindowViewLogic) {
    super(TeamTransferWindowMediator.NAME, view);
  }

  override onRegister(): void {
    const View = TeamTransferWindowViewLogic;
    const view = this.viewLogic;
    this.relay(View.JOIN_TEAM, TeamTransferNotifications.JOIN_TEAM_CLICKED);
    this.relay(View.APPLY_TEAM, TeamNotifications.APPLY_TEAM_CLICKED);
    this.relay(View.TEAM_CREATE_CLICKED, TeamTransferNotifications.CREATE_TEAM_CLICKED);
    this.relay(View.SEARCH_CLICKED, TeamNotifications.SEARCH_TEAMS);
    // The cancel event is raised by the nested list, so that list is given as the source; the
    // routes above name none.
    this.relay(
      TeamSelectionViewLogic.CANCEL_TEAM_APPLICATION,
      TeamNotifications.CANCEL_TEAM_APPLICATION_CLICKED,
      view.teamSelection,
    );
    // Clearing a search sends three notifications in a fixed order, so it takes a listener instead
    // of a one-to-one relay.
    view.addEventListener(View.CLEAR_SEARCH_CLICKED, returnToSample, this);
    this.continueOn(View.CLOSE_CLICKED, ScenarioNames.TEAM_TRANSFER_SCENARIO);
  }

  protected override interests(): Interest[] {
    const view = this.viewLogic;
    return [
      ...teamListInterests(view.teamSelection),
      on(TeamTransferNotifications.SET_DATA, (data) => view.setData(data)),
      on(TeamTransferNotifications.SET_LOCKED, (locked) => view.setLocked(locked)),
      on(SeasonNotifications.TIMER_UPDATED, () => view.transferWindow.timerTick()),
    ];
  }
}
