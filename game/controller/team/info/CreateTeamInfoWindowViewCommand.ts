/*
 * Opens the info window of one team: the id in the notification is looked up in TeamProxy, the
 * window prefab is instantiated, and a mediator around the filled view is handed over for
 * registration.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { instantiateWindow } from '#game/controller/ui/windowSteps';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { TeamInfoWindowMediator } from '#game/view/mediators/team/TeamInfoWindowMediator';
import { TeamInfoWindowViewLogic } from '#game/view/vl/team/info/TeamInfoWindowViewLogic';

export class CreateTeamInfoWindowViewCommand extends SimpleCommand<string> {
  execute({ body: teamId }: Notification<string>): void {
    const team = this.facade.retrieveProxy(TeamProxy).getTeam(teamId);
    // A team that is not held gives no node either, so the single check below covers both a
    // missing team and a window that was not made.
    const node = team && instantiateWindow(AssetsNames.TEAM_INFO_WINDOW, ScenarioNames.TEAM_INFO_WINDOW_SCENARIO);
    if (!node) return;
    const view = new TeamInfoWindowViewLogic(node);
    view.setData(team.createView());
    this.sendNotification(UINotifications.REGISTER_UI_WINDOW, new TeamInfoWindowMediator(view));
  }
}
