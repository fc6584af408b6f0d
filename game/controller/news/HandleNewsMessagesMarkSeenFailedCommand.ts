import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import type { NetworkError } from '#game/model/network/NetworkError';

/** The messages stay seen here, and come back as new with the next whole feed. */
export class HandleNewsMessagesMarkSeenFailedCommand extends SimpleCommand<NetworkError | undefined> {
  execute({ body: error }: Notification<NetworkError | undefined>): void {
    console.log(JSON.stringify(error));
  }
}
