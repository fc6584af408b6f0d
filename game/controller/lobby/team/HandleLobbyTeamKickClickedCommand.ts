/*
 * Passes the tapped member's id on as a request to kick him from the team; no captain check is
 * made at this point.
 */
import type { Notification } from '#engine/framework/Notification';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';

export class HandleLobbyTeamKickClickedCommand extends UserInputCommand<string> {
  protected handledExecute({ body: memberId }: Notification<string>): void {
    this.sendNotification(TeamNotifications.KICK_PLAYER_FROM_TEAM, memberId);
  }
}
