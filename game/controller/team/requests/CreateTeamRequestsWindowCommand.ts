/*
 * Builds the window with the requests to join a team and registers its mediator. Without a node
 * from the prefab, nothing is registered or updated.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { TeamRequestsNotifications } from '#game/constants/team/TeamRequestsNotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { instantiateWindow } from '#game/controller/ui/windowSteps';
import { TeamRequestsWindowMediator } from '#game/view/mediators/team/TeamRequestsWindowMediator';
import { TeamRequestsWindowViewLogic } from '#game/view/vl/team/requests/TeamRequestsWindowViewLogic';

export class CreateTeamRequestsWindowCommand extends SimpleCommand {
  execute(): void {
    const node = instantiateWindow(AssetsNames.TEAM_REQUESTS_WINDOW, ScenarioNames.TEAM_REQUESTS_WINDOW_SCENARIO);
    if (!node) return;
    const mediator = new TeamRequestsWindowMediator(new TeamRequestsWindowViewLogic(node));
    this.sendNotification(UINotifications.REGISTER_UI_WINDOW, mediator);
    // The view is created without data, so the update has to follow. It comes after the
    // registration, because a mediator that is not yet registered would miss it.
    this.sendNotification(TeamRequestsNotifications.UPDATE);
  }
}
