/*
 * Opens the player edit page inside the player overlay and hands the back button to it. The bound
 * notification, CLOSE_PLAYER_EDIT_CLICKED, runs the command that returns to the main page and
 * takes this binding off again.
 */
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import { PlayerScreenType } from '#game/constants/lobby/PlayerScreenType';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { CloseButtonContextVO } from '#game/model/ui/CloseButtonContextVO';
import { UserInputCommand } from '../../core/UserInputCommand';

const { PlayerScreen } = LobbySceneNotifications;

export class HandleLobbyPlayerEditClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    this.sendNotification(PlayerScreen.SET_ACTIVE_SCREEN, PlayerScreenType.PLAYER_EDIT);
    // This context is never the current one, so the binding hides the back button of a match below.
    const binding = new CloseButtonContextVO(PlayerScreen.CLOSE_PLAYER_EDIT_CLICKED, OverlayScreenType.PLAYER);
    // The closing command compares this notification's name with the current binding, so both must
    // use the same constant.
    this.sendNotification(UINotifications.BIND_CLOSE_BUTTON_NOTIFICATION, binding);
  }
}
