/*
 * Opens the team info scenario for the clicked team, passing on the team id from the notification;
 * the work sits in handledExecute, leaving execute to UserInputCommand.
 */
import type { Notification } from '#engine/framework/Notification';
import { TeamInfoWindowNotifications } from '#game/constants/team/TeamInfoWindowNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';

export class HandleTopUITeamInfoClickedCommand extends UserInputCommand {
  protected handledExecute({ body: teamId }: Notification): void {
    this.sendNotification(TeamInfoWindowNotifications.START_SCENARIO, teamId);
  }
}
