/*
 * Marks the news as seen in NewsProxy and reports it to the server, but only while new messages
 * are counted, so a repeated NEWS_SEEN sends no second request.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import { RequestType } from '#game/constants/network/RequestType';
import { setBadge } from '#game/controller/lobby/setBadge';
import { sendRequest } from '#game/model/network/requests';
import { NewsProxy } from '#game/model/news/NewsProxy';

export class NewsMessagesMarkSeenCommand extends SimpleCommand {
  execute(): void {
    const news = this.facade.retrieveProxy(NewsProxy);
    if (news.getNewMessagesCount() > 0) {
      news.markSeen();
      sendRequest(RequestType.MARK_NEWS_MESSAGES_SEEN);
    }
    // The badge is cleared even when nothing was new.
    setBadge(OverlayScreenType.NEWS, 0);
  }
}
