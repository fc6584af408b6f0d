import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { NetworkCodes } from '#game/constants/network/NetworkCodes';
import { NetworkNotifications } from '#game/constants/network/NetworkNotifications';
import type { NetworkError } from '#game/model/network/NetworkError';

/** A match may be announced to a player just before he is out of its team. Then it concerns him no more. */
export class HandleContestInfoFailedCommand extends SimpleCommand<NetworkError> {
  execute({ body: error }: Notification<NetworkError>): void {
    if (error.code === NetworkCodes.CONTEST_MATCH_IS_NOT_VALID) return;
    this.sendNotification(NetworkNotifications.HANDLE_SERVER_ERROR, error);
  }
}
