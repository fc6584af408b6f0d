/*
 * Runs the whole life of the team info window as one scenario, from loading its prefab to
 * destroying its view. The view itself is built by CreateTeamInfoWindowViewCommand, reached
 * through the pause step. Inputs are blocked and unblocked under the same scenario name.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { MediatorNames } from '#game/constants/MediatorNames';
import { RequestType } from '#game/constants/network/RequestType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { TeamInfoWindowNotifications } from '#game/constants/team/TeamInfoWindowNotifications';
import { blockWhileLoading, destroyViews } from '#game/controller/ui/windowSteps';
import { hideLoadingOverlay, onlyIf, pause, request, runScenario, unblockInputs } from '#game/model/actions/steps';
import { TeamProxy } from '#game/model/team/TeamProxy';

/** A team that is held is shown as it is; any other is asked for first. */
export class StartTeamInfoWindowScenarioCommand extends SimpleCommand<string> {
  execute({ body: teamId }: Notification<string>): void {
    const name = ScenarioNames.TEAM_INFO_WINDOW_SCENARIO;
    // Asked twice, so it is a function and not a value: once while the steps are listed, to decide
    // on the request, and again through onlyIf. If the request brings no such team, no view is
    // created.
    const isHeld = () => this.facade.retrieveProxy(TeamProxy).isTeamKnown(teamId);
    runScenario({
      name,
      beforeLoad: blockWhileLoading(name),
      assets: [AssetsNames.TEAM_INFO_WINDOW],
      steps: [
        !isHeld() && request(RequestType.GET_TEAM_INFO, () => ({ teamId })),
        hideLoadingOverlay(),
        onlyIf(isHeld, [pause(TeamInfoWindowNotifications.CREATE_VIEW, teamId)]),
        unblockInputs(name),
        destroyViews(MediatorNames.TEAM_INFO_WINDOW),
      ],
    });
  }
}
