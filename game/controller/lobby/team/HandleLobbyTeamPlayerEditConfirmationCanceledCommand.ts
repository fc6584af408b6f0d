/*
 * Closes the player edit dialog of the team screen when its confirmation is cancelled, leaving the
 * team's data as it was.
 */
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';

export class HandleLobbyTeamPlayerEditConfirmationCanceledCommand extends UserInputCommand {
  protected handledExecute(): void {
    this.sendNotification(LobbySceneNotifications.TeamScreen.CLOSE_PLAYER_EDIT_DIALOG);
  }
}
