/*
 * Adds an application that has just arrived over the socket to the stored ones, then updates both
 * the requests' notification and their list. As with the full list from the server,
 * meetApplicantsTeam gets the application before it is stored. The updates come last, so that they
 * find it there.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { TeamRequestsNotifications } from '#game/constants/team/TeamRequestsNotifications';
import type { GameSocketCaptainTeamApplicationMessage } from '#game/model/network/socket/messages';
import { TeamApplicationsProxy } from '#game/model/team/TeamApplicationsProxy';
import { meetApplicantsTeam } from './applications';

export class HandleTeamSocketApplicationCreatedCommand extends SimpleCommand<GameSocketCaptainTeamApplicationMessage> {
  execute({ body: { application } }: Notification<GameSocketCaptainTeamApplicationMessage>): void {
    meetApplicantsTeam(application);
    this.facade.retrieveProxy(TeamApplicationsProxy).addApplication(application);
    this.sendNotification(TeamRequestsNotifications.UPDATE_NOTIFICATION);
    this.sendNotification(TeamRequestsNotifications.UPDATE);
  }
}
