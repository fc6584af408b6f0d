/*
 * Sends an application to the given team, with inputs blocked and the loading overlay shown ahead
 * of the request.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RequestType } from '#game/constants/network/RequestType';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { blockInputs, request, runScenario, showLoadingOverlay } from '#game/model/actions/steps';
import { TeamProxy } from '#game/model/team/TeamProxy';

export class ApplyTeamCommand extends SimpleCommand<string> {
  execute({ body: teamId }: Notification<string>): void {
    // Must be set before the request starts: HandleApplyTeamSuccessCommand reads the id from here,
    // as the answer it receives is not the id.
    this.facade.retrieveProxy(TeamProxy).teamToTransfer = teamId;
    runScenario({
      steps: [
        blockInputs(OverlayRequests.APPLY_TEAM),
        showLoadingOverlay(),
        request(RequestType.APPLY_TEAM, () => ({ teamId })),
      ],
    });
  }
}
