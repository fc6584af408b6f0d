/*
 * Sends the captain's yes to an application, using the steps that answerApplication shares with
 * the reject command.
 */
import type { Notification } from '#engine/framework/Notification';
import { RequestType } from '#game/constants/network/RequestType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { request } from '#game/model/actions/steps';
import { TeamApplicationsProxy } from '#game/model/team/TeamApplicationsProxy';
import { answerApplication } from './answerApplication';

export class HandleTeamRequestsAcceptClickedCommand extends UserInputCommand<string> {
  protected handledExecute({ body: applicantId }: Notification<string>): void {
    // Stored before the request, since HandleTeamRequestsAcceptResponseCommand gets only the
    // server's answer and passes no applicant id on to applyAnswer.
    this.facade.retrieveProxy(TeamApplicationsProxy).applyingUser = applicantId;
    answerApplication(ScenarioNames.TEAM_ACCEPT_REQUEST_SCENARIO, [
      request(RequestType.CAPTAIN_ACCEPT_APPLICATION, () => ({ applingUser: applicantId })),
    ]);
  }
}
