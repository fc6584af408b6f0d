/*
 * Runs the transfer window's life from request to removal. The data is requested before the assets
 * load, and the window is then created by a notification whose pause holds the scenario while the
 * window is open. When the scenario resumes, the view is destroyed.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { MediatorNames } from '#game/constants/MediatorNames';
import { RequestType } from '#game/constants/network/RequestType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { TeamTransferNotifications } from '#game/constants/team/TeamTransferNotifications';
import { claimWindow, destroyViews } from '#game/controller/ui/windowSteps';
import { hideLoadingOverlay, pause, request, runScenario, send, showLoadingOverlay } from '#game/model/actions/steps';
import { GeolocationProxy } from '#game/model/geolocation/GeolocationProxy';

export class StartTransferWindowScenarioCommand extends SimpleCommand {
  execute(): void {
    const name = ScenarioNames.TEAM_TRANSFER_SCENARIO;
    // Read before the scenario starts; the request sends this region even if the proxy's value
    // changes meanwhile.
    const { region } = this.facade.retrieveProxy(GeolocationProxy);
    // The overlay goes up in beforeLoad and comes down as the first of the steps, so it covers
    // both the request and the loading of assets.
    runScenario({
      name,
      beforeLoad: [
        claimWindow(name),
        showLoadingOverlay(),
        // The new window's search box is empty, and could not clear a search that an earlier list left behind.
        send(TeamNotifications.CLEAR_SEARCH),
        request(RequestType.GET_TRANSFERS_DATA, () => ({ region })),
      ],
      assets: [AssetsNames.TEAM_TRANSFER_WINDOW],
      steps: [
        hideLoadingOverlay(),
        pause(TeamTransferNotifications.CREATE_WINDOW),
        destroyViews(MediatorNames.TEAM_TRANSFER_WINDOW),
      ],
    });
  }
}
