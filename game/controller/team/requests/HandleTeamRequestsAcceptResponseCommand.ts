/*
 * Takes in the server's answer to an accepted application, which can be null, and leaves the work
 * to applyAnswer under the status ACCEPTED. The applicant was stored in TeamApplicationsProxy by
 * the click handler.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { TeamApplicationStatus } from '#game/constants/team/TeamApplicationStatus';
import type { AcceptTeamApplicationResponseVO } from '#game/model/team/vo/AcceptTeamApplicationResponseVO';
import { applyAnswer } from './answerApplication';

export class HandleTeamRequestsAcceptResponseCommand extends SimpleCommand<AcceptTeamApplicationResponseVO | null> {
  execute({ body: answer }: Notification<AcceptTeamApplicationResponseVO | null>): void {
    applyAnswer(TeamApplicationStatus.ACCEPTED, answer);
  }
}
