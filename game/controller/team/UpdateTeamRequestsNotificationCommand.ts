/*
 * Sends the count of pending applications to the team screen when the player is a captain.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { TeamApplicationsProxy } from '#game/model/team/TeamApplicationsProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';

/** The badge on the captain's Requests button. */
export class UpdateTeamRequestsNotificationCommand extends SimpleCommand {
  execute(): void {
    // Anyone else gets no notification at all, not even a zero, so a number shown earlier is not
    // cleared from here.
    if (!this.facade.retrieveProxy(TeamProxy).isPlayerCaptain()) return;
    const count = this.facade.retrieveProxy(TeamApplicationsProxy).getPendingApplicationsCount();
    this.sendNotification(LobbySceneNotifications.TeamScreen.SET_REQUEST_NOTIFICATIONS, count);
  }
}
