/*
 * Switches the player screen to its profile tab by sending the tab's type; the view does the rest
 * on SET_ACTIVE_TAB.
 */
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { PlayerTabType } from '#game/constants/lobby/PlayerTabType';
import { UserInputCommand } from '../../core/UserInputCommand';

export class HandleLobbyPlayerProfileTabClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    this.sendNotification(LobbySceneNotifications.PlayerScreen.SET_ACTIVE_TAB, PlayerTabType.PROFILE);
  }
}
