import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { sendRequest } from '#game/model/network/requests';
import { beginTransfer } from './transferState';

export class JoinTeamCommand extends SimpleCommand<string> {
  execute({ body: teamId }: Notification<string>): void {
    beginTransfer(teamId, OverlayRequests.JOIN_TEAM);
    sendRequest(RequestType.JOIN_TEAM, { teamId });
    this.sendNotification(
      MonitoringNotifications.REPORT_FUNNEL_EVENT,
      MonitoringFunnelEvent.MainGameFlow.TEAM_JOIN_CLICKED,
    );
  }
}
