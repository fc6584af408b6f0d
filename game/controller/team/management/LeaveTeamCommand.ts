/*
 * Takes the player out of the team and then reloads the application, so that nothing loaded for
 * the old team stays in use. The reload is the last step, after the request, and inputs are
 * released before it.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { blockInputs, request, runScenario, send, unblockInputs } from '#game/model/actions/steps';

/** No button leads here: players leave a team by joining another. */
export class LeaveTeamCommand extends SimpleCommand {
  execute(): void {
    const name = OverlayRequests.LEAVE_TEAM;
    runScenario({
      name,
      steps: [
        blockInputs(name, true),
        request(RequestType.LEAVE_TEAM),
        unblockInputs(name),
        send(ApplicationNotifications.RELOAD_APPLICATION),
      ],
    });
  }
}
