/*
 * Reports a new user to the server by guid and platform name.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RequestType } from '#game/constants/network/RequestType';
import { MonitoringProxy } from '#game/model/monitoring/MonitoringProxy';
import { sendRequest } from '#game/model/network/requests';
import { PlatformIdentifier } from '#game/model/social/PlatformIdentifier';

export class SocialReportUserCreatedCommand extends SimpleCommand {
  execute(): void {
    // The guid is read at the time of sending, so an account switch must renew it before it asks
    // for this report.
    sendRequest(RequestType.REPORT_USER_CREATED, {
      guid: this.facade.retrieveProxy(MonitoringProxy).guid,
      platform: this.facade.retrieveProxy(PlatformIdentifier).getServerPlatformName(),
    });
  }
}
