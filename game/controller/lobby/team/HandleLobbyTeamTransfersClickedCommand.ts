/*
 * Starts the team transfer scenario; unlike the team's edit and requests, it asks for no captain.
 */
import { TeamTransferNotifications } from '#game/constants/team/TeamTransferNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';

export class HandleLobbyTeamTransfersClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    this.sendNotification(TeamTransferNotifications.START_SCENARIO);
  }
}
