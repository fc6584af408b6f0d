import { facade } from '#engine/framework/Facade';
import type { TeamApplicationStatus } from '#game/constants/team/TeamApplicationStatus';
import { refreshRequests } from '#game/controller/team/applications';
import {
  blockInputs,
  call,
  hideLoadingOverlay,
  runScenario,
  type Steps,
  showLoadingOverlay,
  unblockInputs,
} from '#game/model/actions/steps';
import { TeamApplicationsProxy } from '#game/model/team/TeamApplicationsProxy';
import type { AcceptTeamApplicationResponseVO } from '#game/model/team/vo/AcceptTeamApplicationResponseVO';

/** Runs the steps of one of the captain's answers with all input blocked, then redraws window and badge. */
export function answerApplication(name: string, steps: Steps): void {
  runScenario({
    name,
    steps: [
      blockInputs(name),
      showLoadingOverlay(),
      steps,
      unblockInputs(name),
      hideLoadingOverlay(),
      call(refreshRequests),
    ],
  });
}

/** The application may have gone while the request was under way; the server then answers without data. */
export function applyAnswer(status: TeamApplicationStatus, answer: AcceptTeamApplicationResponseVO | null): void {
  const applications = facade.retrieveProxy(TeamApplicationsProxy);
  const { applyingUser } = applications;
  applications.applyingUser = undefined;
  const application = applyingUser === undefined ? undefined : applications.getApplication(applyingUser);
  if (!application || answer?.expirationTime == null) return;
  application.status = status;
  application.expirationTime = answer.expirationTime;
}
