/*
 * Passes the tapped member's id on as a request to make him captain; like the kick, it checks
 * nothing itself.
 */
import type { Notification } from '#engine/framework/Notification';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';

export class HandleLobbyTeamMakeCaptainClickedCommand extends UserInputCommand<string> {
  protected handledExecute({ body: memberId }: Notification<string>): void {
    this.sendNotification(TeamNotifications.MAKE_CAPTAIN, memberId);
  }
}
