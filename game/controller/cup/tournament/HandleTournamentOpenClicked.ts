/*
 * Starts the opening of a tournament page for the clicked kind of cup.
 */
import type { Notification } from '#engine/framework/Notification';
import type { MatchType } from '#game/constants/contest/MatchType';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { CupProxy } from '#game/model/cup/CupProxy';

export class HandleTournamentOpenClicked extends UserInputCommand<MatchType> {
  protected handledExecute({ body: cupType }: Notification<MatchType>): void {
    // The type has to be stored before OPEN goes out, since the notification doesn't carry it and
    // later commands read it from the proxy.
    this.facade.retrieveProxy(CupProxy).cupType = cupType;
    this.sendNotification(LobbySceneNotifications.TournamentScreen.OPEN);
  }
}
