/*
 * Decides how the wizard leaves a screen. Screens after the first go on at once, while the first
 * has its name and description checked by the server, and the answer's own command then either
 * proceeds or shows an error.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RequestType } from '#game/constants/network/RequestType';
import { TeamCreationNotifications } from '#game/constants/team/TeamCreationNotifications';
import { request, runScenario, showLoadingOverlay } from '#game/model/actions/steps';
import { TeamCreationWindowMediator } from '#game/view/mediators/team/TeamCreationWindowMediator';

const TEXTS_SCREEN = 0;

/** The texts must pass the server before the player goes on. */
export class HandleTeamCreationNextScreenClickedCommand extends SimpleCommand<number> {
  execute({ body: screen }: Notification<number>): void {
    if (screen !== TEXTS_SCREEN) {
      this.sendNotification(TeamCreationNotifications.PROCEED_TO_NEXT_SCREEN);
      return;
    }
    // If no wizard window is registered, there are no texts to check and no request is sent.
    const result = this.facade.retrieveMediator(TeamCreationWindowMediator)?.createResult();
    if (!result) return;
    const { name, description } = result;
    runScenario({
      steps: [showLoadingOverlay(), request(RequestType.TEAM_CREATION_VALIDATE_STRINGS, () => ({ name, description }))],
    });
  }
}
