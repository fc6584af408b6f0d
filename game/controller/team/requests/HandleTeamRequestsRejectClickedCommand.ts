/*
 * Sends the captain's no to an application and then drops it from TeamApplicationsProxy.
 */
import type { Notification } from '#engine/framework/Notification';
import { RequestType } from '#game/constants/network/RequestType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { call, request } from '#game/model/actions/steps';
import { TeamApplicationsProxy } from '#game/model/team/TeamApplicationsProxy';
import { answerApplication } from './answerApplication';

export class HandleTeamRequestsRejectClickedCommand extends UserInputCommand<string> {
  protected handledExecute({ body: applicantId }: Notification<string>): void {
    // The removal is a step behind the request, so the application stays in the list until then.
    // The id is at hand here, so applyingUser is not needed as it is for accepting.
    answerApplication(ScenarioNames.TEAM_REJECT_REQUEST_SCENARIO, [
      request(RequestType.CAPTAIN_REJECT_APPLICATION, () => ({ applingUser: applicantId })),
      call(() => this.facade.retrieveProxy(TeamApplicationsProxy).removeApplication(applicantId)),
    ]);
  }
}
