/*
 * Requests a message by its id unless the news proxy already has it, so a message that is already
 * in the feed costs no request. The gate shot command leads here too, by sending its message's id.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RequestType } from '#game/constants/network/RequestType';
import { sendRequest } from '#game/model/network/requests';
import { NewsProxy } from '#game/model/news/NewsProxy';

/** The socket only names a new message; the message itself is fetched. */
export class HandleSocketNewsMessageAddedCommand extends SimpleCommand<string> {
  execute({ body: messageId }: Notification<string>): void {
    if (this.facade.retrieveProxy(NewsProxy).hasMessage(messageId)) return;
    sendRequest(RequestType.GET_NEWS_SINGLE_MESSAGE, { messageId });
  }
}
