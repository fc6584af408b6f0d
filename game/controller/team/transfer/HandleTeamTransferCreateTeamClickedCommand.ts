/*
 * Opens team creation from the transfer window, in creation mode, and then locks the window. The
 * work sits in handledExecute, the hook of UserInputCommand, and not in execute.
 */
import { TeamCreationNotifications } from '#game/constants/team/TeamCreationNotifications';
import { TeamEditMode } from '#game/constants/team/TeamEditMode';
import { TeamTransferNotifications } from '#game/constants/team/TeamTransferNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';

export class HandleTeamTransferCreateTeamClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    this.sendNotification(TeamCreationNotifications.START_SCENARIO, TeamEditMode.CREATION);
    this.sendNotification(TeamTransferNotifications.SET_LOCKED, true);
  }
}
