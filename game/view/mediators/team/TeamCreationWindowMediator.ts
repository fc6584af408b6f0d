/*
 * Guides the creation of a team in steps that the game confirms. The view reports a click on next,
 * and the answer comes back as a notification that either shows an error for the strings or moves
 * on to the next screen. Completion is reported too, while closing continues the scenario.
 */
import type { Interest } from '#engine/framework/Mediator';
import { on } from '#engine/framework/Mediator';
import { MediatorNames } from '#game/constants/MediatorNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { TeamCreationNotifications } from '#game/constants/team/TeamCreationNotifications';
import type { TeamCreationResultVO } from '#game/model/team/vo/TeamCreationResultVO';
import { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';
import { TeamCreationWindowViewLogic } from '#game/view/vl/team/creation/TeamCreationWindowViewLogic';

export class TeamCreationWindowMediator extends ViewLogicMediator<TeamCreationWindowViewLogic> {
  static readonly NAME = MediatorNames.TEAM_CREATION_WINDOW;

  constructor(view: TeamCreationWindowViewLogic) {
    super(TeamCreationWindowMediator.NAME, view);
  }

  /**
   * The view builds the result when asked; the mediator stores no copy.
   */
  createResult(): TeamCreationResultVO {
    return this.viewLogic.createResult();
  }

  override onRegister(): void {
    this.continueOn(TeamCreationWindowViewLogic.CLOSE_CLICKED, ScenarioNames.TEAM_CREATION);
    // The click does not change the screen by itself: the view moves on only when
    // PROCEED_TO_NEXT_SCREEN arrives.
    this.relay(TeamCreationWindowViewLogic.NEXT_CLICKED, TeamCreationNotifications.NEXT_SCREEN_CLICK);
    this.relay(TeamCreationWindowViewLogic.COMPLETED, TeamCreationNotifications.DONE_CLICK);
  }

  protected override interests(): Interest[] {
    const view = this.viewLogic;
    return [
      on(TeamCreationNotifications.SET_PRICE, (price) => view.setPrice(price)),
      on(TeamCreationNotifications.SHOW_STRINGS_ERROR, () => view.showInfoScreenStringsError()),
      on(TeamCreationNotifications.PROCEED_TO_NEXT_SCREEN, () => view.proceedToNextScreen()),
    ];
  }
}
