import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LowerUINotifications } from '#game/constants/matchUI/LowerUINotifications';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { NetworkCodes } from '#game/constants/network/NetworkCodes';
import { RequestType } from '#game/constants/network/RequestType';
import { MessagePopupNotifications } from '#game/constants/popups/MessagePopupNotifications';
import { catchUpWithTeams } from '#game/controller/team/catchUp';
import type { NetworkError } from '#game/model/network/NetworkError';
import { createReconnectMessage } from '#game/model/popups/reconnectMessage';

/** The end of every failure that no feature claims: a popup that only a reload leaves. */
export class HandleServerResponseErrorCommand extends SimpleCommand<NetworkError> {
  execute({ body: error }: Notification<NetworkError>): void {
    if (error.code === NetworkCodes.TEAM_HAS_CHANGED) {
      catchUpWithTeams(error.requestType);
      return;
    }
    // A match may be announced to a player who is just out of its team.
    const isAnnounced = error.requestType === RequestType.CONTEST_INFO;
    if (isAnnounced && error.code === NetworkCodes.CONTEST_MATCH_IS_NOT_VALID) return;
    if (error.code !== NetworkCodes.INVALID_SESSION) this.sendNotification(MonitoringNotifications.REPORT_FUNNEL_ERROR);
    this.sendNotification(MonitoringNotifications.RESET);
    this.sendNotification(LowerUINotifications.RESET_AUTOSPIN);
    this.sendNotification(MessagePopupNotifications.OPEN, createReconnectMessage());
  }
}
