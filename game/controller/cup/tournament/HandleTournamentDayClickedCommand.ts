/*
 * Moves the tournament page to the clicked day. The selection is sent first and the list of that
 * day is requested next, both with the same index.
 */
import type { Notification } from '#engine/framework/Notification';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';

export class HandleTournamentDayClickedCommand extends UserInputCommand<number> {
  protected handledExecute({ body: day }: Notification<number>): void {
    this.sendNotification(LobbySceneNotifications.TournamentScreen.SET_SELECTED_DAY, day);
    this.sendNotification(LobbySceneNotifications.TournamentScreen.UPDATE_LIST, day);
  }
}
