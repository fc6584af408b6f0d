/*
 * Runs the window with the requests to join as one scenario: load its prefabs, create it through
 * CREATE_WINDOW, and destroy its view when the pause is over.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { MediatorNames } from '#game/constants/MediatorNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { TeamRequestsNotifications } from '#game/constants/team/TeamRequestsNotifications';
import { claimWindow, destroyViews } from '#game/controller/ui/windowSteps';
import { hideLoadingOverlay, pause, runScenario, send, showLoadingOverlay } from '#game/model/actions/steps';

export class StartTeamRequestWindowScenarioCommand extends SimpleCommand {
  execute(): void {
    const name = ScenarioNames.TEAM_REQUESTS_WINDOW_SCENARIO;
    // The loading overlay is shown before the assets load and hidden before the window is created.
    // The two updates come last, so that they reflect what the captain answered while the window
    // was open.
    runScenario({
      name,
      beforeLoad: [claimWindow(name), showLoadingOverlay()],
      assets: [AssetsNames.TEAM_REQUESTS_WINDOW, AssetsNames.TEAM_JOIN_REQUEST],
      steps: [
        hideLoadingOverlay(),
        pause(TeamRequestsNotifications.CREATE_WINDOW),
        destroyViews(MediatorNames.TEAM_REQUESTS_WINDOW),
        send(TeamRequestsNotifications.UPDATE_EXPIRATION),
        send(TeamRequestsNotifications.UPDATE_NOTIFICATION),
      ],
    });
  }
}
