/*
 * Rebuilds the news screen from NewsProxy: each message is turned into a view record, the whole
 * list is sent as the screen's data, and the count of new messages goes to the badge of the news
 * button.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import { setBadge } from '#game/controller/lobby/setBadge';
import { NewsProxy } from '#game/model/news/NewsProxy';

export class LobbyNewsScreenUpdateCommand extends SimpleCommand {
  execute(): void {
    const news = this.facade.retrieveProxy(NewsProxy);
    const records = news.getMessages().map((message) => news.createMessageView(message));
    this.sendNotification(LobbySceneNotifications.NewsScreen.SET_DATA, records);
    setBadge(OverlayScreenType.NEWS, news.getNewMessagesCount());
  }
}
