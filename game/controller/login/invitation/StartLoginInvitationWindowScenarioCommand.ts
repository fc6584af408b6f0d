/*
 * Runs the invitation window from loading to its end. The scenario waits at showUntilContinued
 * until CONTINUE_SCENARIO_BY_NAME arrives, sent either by the close button or by a finished
 * attach.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { LoginInvitationWindowNotifications } from '#game/constants/login/LoginInvitationWindowNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { blockWhileLoading, showUntilContinued } from '#game/controller/ui/windowSteps';
import { call, hideLoadingOverlay, runScenario, send } from '#game/model/actions/steps';
import { endLoginInvitation } from './endLoginInvitation';

/** Shows the invitation until the player closes it or attaches a platform. The body: opened by hand, from the store. */
export class StartLoginInvitationWindowScenarioCommand extends SimpleCommand<boolean> {
  /**
   * The flag is handed to both the view and the ending: it decides whether the opening is
   * reported, and whether the lobby's popup chain is told to go on.
   */
  execute({ body: openedManually }: Notification<boolean>): void {
    const name = ScenarioNames.LOGIN_INVITATION_WINDOW_SCENARIO;
    // Both ways out lead to the last step, so endLoginInvitation needs no word on which one was
    // taken; it looks at the connected platform instead.
    runScenario({
      name,
      beforeLoad: blockWhileLoading(name),
      assets: [AssetsNames.LOGIN_INVITATION_WINDOW],
      steps: [
        hideLoadingOverlay(),
        send(LoginInvitationWindowNotifications.CREATE_VIEW, openedManually),
        showUntilContinued(name, MediatorNames.LOGIN_INVITATION_WINDOW),
        call(() => endLoginInvitation(openedManually)),
      ],
    });
  }
}
