import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import type { NetworkError } from '#game/model/network/NetworkError';

/** The message stays missing until the whole feed is fetched again. */
export class HandleNewsSingleMessageReceivedFailedCommand extends SimpleCommand<NetworkError | undefined> {
  execute({ body: error }: Notification<NetworkError | undefined>): void {
    if (error) console.log(JSON.stringify(error));
  }
}
