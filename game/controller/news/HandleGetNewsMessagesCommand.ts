/*
 * Hands the received messages to the news proxy as a whole list; it sends no notification, so
 * screen and badge are not updated from here.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { NewsProxy } from '#game/model/news/NewsProxy';
import type { NewsMessageVO } from '#game/model/news/vo/NewsMessageVO';

export class HandleGetNewsMessagesCommand extends SimpleCommand<NewsMessageVO[]> {
  execute({ body: messages }: Notification<NewsMessageVO[]>): void {
    this.facade.retrieveProxy(NewsProxy).setMessages(messages);
  }
}
