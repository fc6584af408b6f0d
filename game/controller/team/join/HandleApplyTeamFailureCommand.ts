/*
 * Passes a failed application on to the general server error handling with the error unchanged,
 * and without sorting out particular codes as the join failure does.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { NetworkNotifications } from '#game/constants/network/NetworkNotifications';
import type { NetworkError } from '#game/model/network/NetworkError';

export class HandleApplyTeamFailureCommand extends SimpleCommand<NetworkError> {
  execute({ body: error }: Notification<NetworkError>): void {
    this.sendNotification(NetworkNotifications.HANDLE_SERVER_ERROR, error);
  }
}
