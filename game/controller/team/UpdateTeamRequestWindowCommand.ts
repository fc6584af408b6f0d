/*
 * Rebuilds the captain's requests window from his team and its applications, and does nothing
 * while either is absent.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { TeamRequestsNotifications } from '#game/constants/team/TeamRequestsNotifications';
import { TeamApplicationsProxy } from '#game/model/team/TeamApplicationsProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';
import type { TeamRequestsWindowVO } from '#game/model/team/vo/TeamRequestsWindowVO';

export class UpdateTeamRequestWindowCommand extends SimpleCommand {
  execute(): void {
    const applications = this.facade.retrieveProxy(TeamApplicationsProxy);
    const team = this.facade.retrieveProxy(TeamProxy).getMyTeam();
    if (!team || !applications.getApplications()) return;
    // The expiry pass must come before the list is read for the window, which is why the
    // applications are fetched again below.
    this.sendNotification(TeamRequestsNotifications.UPDATE_EXPIRATION);

    const currentMembers = team.getCurrentMembers();
    // An accepted application holds a slot before its player has joined: with 50 places, 47
    // members and 2 accepted, 1 is left. A negative result becomes 0.
    const slotAvailable = Math.max(team.maxPlayers - currentMembers - applications.getAcceptedApplicationsCount(), 0);
    const requests = (applications.getApplications() ?? []).map((application) =>
      applications.createApplicationView(application, slotAvailable > 0),
    );
    const data: TeamRequestsWindowVO = { currentMembers, maxMembers: team.maxPlayers, slotAvailable, requests };
    this.sendNotification(TeamRequestsNotifications.SET_DATA, data);
  }
}
