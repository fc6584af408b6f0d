/*
 * Gives the wizard back to the player after a failure: the loading overlay is removed before the
 * error is passed on to the general handler. The wizard's scenario is not continued here, so its
 * window stays.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { NetworkNotifications } from '#game/constants/network/NetworkNotifications';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import type { NetworkError } from '#game/model/network/NetworkError';

export class HandleTeamCreationFailureCommand extends SimpleCommand<NetworkError> {
  execute({ body: error }: Notification<NetworkError>): void {
    this.sendNotification(SceneNotifications.REMOVE_LOADING_OVERLAY);
    this.sendNotification(NetworkNotifications.HANDLE_SERVER_ERROR, error);
  }
}
