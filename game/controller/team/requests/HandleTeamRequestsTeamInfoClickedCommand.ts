/*
 * Opens the info window for the team whose id was clicked, through the same scenario that fetches
 * a team first if it is not held.
 */
import type { Notification } from '#engine/framework/Notification';
import { TeamInfoWindowNotifications } from '#game/constants/team/TeamInfoWindowNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';

export class HandleTeamRequestsTeamInfoClickedCommand extends UserInputCommand<string> {
  protected handledExecute({ body: teamId }: Notification<string>): void {
    this.sendNotification(TeamInfoWindowNotifications.START_SCENARIO, teamId);
  }
}
