/*
 * Asks the monitoring proxy for an error report and sends it to the server; the notification
 * itself adds no details of the error.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RequestType } from '#game/constants/network/RequestType';
import { MonitoringProxy } from '#game/model/monitoring/MonitoringProxy';
import { sendRequest } from '#game/model/network/requests';

export class MonitoringReportFunnelErrorCommand extends SimpleCommand {
  execute(): void {
    sendRequest(RequestType.REPORT_FUNNEL_ERROR, this.facade.retrieveProxy(MonitoringProxy).makeErrorReport());
  }
}
