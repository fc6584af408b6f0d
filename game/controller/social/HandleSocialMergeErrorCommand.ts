/*
 * Sorts the errors of an account merge by code: a reached limit gets its own handling, and the
 * rest go on as server errors.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { NetworkCodes } from '#game/constants/network/NetworkCodes';
import { NetworkNotifications } from '#game/constants/network/NetworkNotifications';
import { SocialNetworkNotifications } from '#game/constants/social/SocialNetworkNotifications';
import type { NetworkError } from '#game/model/network/NetworkError';

export class HandleSocialMergeErrorCommand extends SimpleCommand<NetworkError> {
  execute({ body: error }: Notification<NetworkError>): void {
    // Only the second path passes the error along; the limit's message is built from fixed texts.
    if (error.code === NetworkCodes.MERGE_LIMIT_REACHED)
      this.sendNotification(SocialNetworkNotifications.HANDLE_MERGE_LIMIT_REACHED);
    else this.sendNotification(NetworkNotifications.HANDLE_SERVER_ERROR, error);
  }
}
