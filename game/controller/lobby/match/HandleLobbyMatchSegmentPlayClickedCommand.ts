/*
 * Enters the chosen segment of the current match and reports the choice to the funnel.
 */
import type { Notification } from '#engine/framework/Notification';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { enterSegment } from './segmentSteps';

/** With no segment open the id is -1, and the server decides. */
export class HandleLobbyMatchSegmentPlayClickedCommand extends UserInputCommand<number> {
  protected handledExecute({ body: segmentId }: Notification<number>): void {
    // The click brings only the segment id. The match is the one last stored in currentMatchId, so
    // that must be set before this command runs.
    enterSegment(this.facade.retrieveProxy(ContestProxy).currentMatchId, segmentId);
    this.sendNotification(
      MonitoringNotifications.REPORT_FUNNEL_EVENT,
      MonitoringFunnelEvent.MainGameFlow.FIRST_SEGMENT_SELECTED,
    );
  }
}
