import type { Notification } from '#engine/framework/Notification';
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { ContestProxy } from '#game/model/contest/ContestProxy';

/** With no segment open the id is -1, and the server decides. */
export class HandleLobbyMatchSegmentPlayClickedCommand extends UserInputCommand<number> {
  protected handledExecute({ body: segmentId }: Notification<number>): void {
    this.facade.retrieveProxy(ContestProxy).currentSegmentId = segmentId;
    this.sendNotification(ContestNotifications.ENTER_SEGMENT);
    this.sendNotification(
      MonitoringNotifications.REPORT_FUNNEL_EVENT,
      MonitoringFunnelEvent.MainGameFlow.FIRST_SEGMENT_SELECTED,
    );
  }
}
