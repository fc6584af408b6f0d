import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RequestType } from '#game/constants/network/RequestType';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { TeamCreationNotifications } from '#game/constants/team/TeamCreationNotifications';
import { sendRequest } from '#game/model/network/requests';
import { TeamCreationWindowMediator } from '#game/view/mediators/team/TeamCreationWindowMediator';

const TEXTS_SCREEN = 0;

/** The texts must pass the server before the player goes on. */
export class HandleTeamCreationNextScreenClickedCommand extends SimpleCommand<number> {
  execute({ body: screen }: Notification<number>): void {
    if (screen !== TEXTS_SCREEN) {
      this.sendNotification(TeamCreationNotifications.PROCEED_TO_NEXT_SCREEN);
      return;
    }
    const result = this.facade.retrieveMediator(TeamCreationWindowMediator)?.createResult();
    if (!result) return;
    this.sendNotification(SceneNotifications.ADD_LOADING_OVERLAY);
    sendRequest(RequestType.TEAM_CREATION_VALIDATE_STRINGS, { name: result.name, description: result.description });
  }
}
