/*
 * Sends a list of general event ids to the server in a single request, together with the user's
 * id. The list goes out as it came in the notification, with no check for earlier reports, unlike
 * the funnel events.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import type { MonitoringGeneralEvent } from '#game/constants/monitoring/MonitoringGeneralEvent';
import { RequestType } from '#game/constants/network/RequestType';
import { sendRequest } from '#game/model/network/requests';
import { UserProxy } from '#game/model/user/UserProxy';

export class MonitoringReportGeneralEventCommand extends SimpleCommand<MonitoringGeneralEvent[]> {
  execute({ body: eventIds }: Notification<MonitoringGeneralEvent[]>): void {
    sendRequest(RequestType.REPORT_GENERAL_EVENT, {
      userId: this.facade.retrieveProxy(UserProxy).getUserId(),
      eventIds,
    });
  }
}
