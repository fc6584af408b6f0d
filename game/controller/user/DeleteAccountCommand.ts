import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { SocketNotifications } from '#game/constants/network/SocketNotifications';
import { UserNotifications } from '#game/constants/user/UserNotifications';
import { request, runScenario, send, showLoadingOverlay } from '#game/model/actions/steps';

/** The device forgets its player only once the server has: an account that lives on must stay within reach. */
export class DeleteAccountCommand extends SimpleCommand {
  execute(): void {
    runScenario({
      steps: [
        send(MonitoringNotifications.REPORT_FUNNEL_EVENT, MonitoringFunnelEvent.MainGameFlow.ACCOUNT_DELETED),
        send(MonitoringNotifications.RESET),
        showLoadingOverlay(),
        // The server is about to cut them, which would be taken for a failure.
        send(SocketNotifications.DISCONNECT_SOCKETS),
        request(RequestType.DELETE_ACCOUNT),
        send(UserNotifications.CLEAN_UP_USER_DATA),
        send(ApplicationNotifications.RELOAD_APPLICATION),
      ],
    });
  }
}
