/*
 * Returns the player screen from the edit page to its main page and gives the back button up
 * again. The notification's own name is the one that the edit click bound, so comparing it with
 * the current binding tells whether that binding is still this page's.
 */
import type { Notification } from '#engine/framework/Notification';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { PlayerScreenType } from '#game/constants/lobby/PlayerScreenType';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { UIProxy } from '#game/model/ui/UIProxy';
import { UserInputCommand } from '../../core/UserInputCommand';

export class LobbyPlayerSceenCloseEditScreenCommand extends UserInputCommand {
  protected handledExecute({ name }: Notification): void {
    this.sendNotification(LobbySceneNotifications.PlayerScreen.SET_ACTIVE_SCREEN, PlayerScreenType.MAIN);
    // An edit can be answered after the screen was closed, when the topmost binding is another's.
    if (this.facade.retrieveProxy(UIProxy).closeButtonNotification !== name) return;
    this.sendNotification(UINotifications.UNBIND_CLOSE_BUTTON_NOTIFICATION);
  }
}
