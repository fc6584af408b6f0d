/*
 * Builds the match list of one day from the cup proxy and hands it to the tournament page. It
 * serves both the first fill of the page and later clicks on a day.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { CupProxy } from '#game/model/cup/CupProxy';

export class LobbyTournamentUpdateListCommand extends SimpleCommand<number> {
  execute({ body: day }: Notification<number>): void {
    const page = this.facade.retrieveProxy(CupProxy).createViewData(day);
    this.sendNotification(LobbySceneNotifications.TournamentScreen.SET_LIST_DATA, page);
  }
}
