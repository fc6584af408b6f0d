/*
 * Adds a single fetched message to the feed, then sends its view to the news screen and sets the
 * news badge to the current number of new messages.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import { setBadge } from '#game/controller/lobby/setBadge';
import { NewsProxy } from '#game/model/news/NewsProxy';
import type { NewsMessageVO } from '#game/model/news/vo/NewsMessageVO';

export class HandleNewsSingleMessageReceivedCommand extends SimpleCommand<NewsMessageVO | null> {
  execute({ body: message }: Notification<NewsMessageVO | null>): void {
    const news = this.facade.retrieveProxy(NewsProxy);
    // A null body, or a message that pushMessage turns down, stops here and leaves screen and
    // badge as they are.
    if (!message || !news.pushMessage(message)) return;
    this.sendNotification(LobbySceneNotifications.NewsScreen.ADD_NEW_MESSAGE, news.createMessageView(message));
    setBadge(OverlayScreenType.NEWS, news.getNewMessagesCount());
  }
}
