/*
 * Sends the main flow's APP_LOADING_50 event as a funnel report; it keeps no state and reads
 * nothing from the notification that started it.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';

export class MonitoringApplicationHalfLoadedCommand extends SimpleCommand {
  execute(): void {
    this.sendNotification(
      MonitoringNotifications.REPORT_FUNNEL_EVENT,
      MonitoringFunnelEvent.MainGameFlow.APP_LOADING_50,
    );
  }
}
