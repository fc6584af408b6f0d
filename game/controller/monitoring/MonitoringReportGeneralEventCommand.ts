import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RequestType } from '#game/constants/network/RequestType';
import { sendRequest } from '#game/model/network/requests';
import { UserProxy } from '#game/model/user/UserProxy';

export class MonitoringReportGeneralEventCommand extends SimpleCommand<string[]> {
  execute({ body: eventIds }: Notification<string[]>): void {
    sendRequest(RequestType.REPORT_GENERAL_EVENT, {
      userId: this.facade.retrieveProxy(UserProxy).getUserId(),
      eventIds,
    });
  }
}
