/*
 * Withdraws the application to the given team, with inputs blocked and the loading overlay shown
 * ahead of the request. Unlike ApplyTeamCommand it leaves teamToTransfer alone, since the answer's
 * handler has no team to mark.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RequestType } from '#game/constants/network/RequestType';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { blockInputs, request, runScenario, showLoadingOverlay } from '#game/model/actions/steps';

export class CancelTeamApplicationCommand extends SimpleCommand<string> {
  execute({ body: teamId }: Notification<string>): void {
    runScenario({
      steps: [
        blockInputs(OverlayRequests.CANCEL_TEAM_APPLICATION),
        showLoadingOverlay(),
        request(RequestType.CANCEL_TEAM_APPLICATION, () => ({ teamId })),
      ],
    });
  }
}
