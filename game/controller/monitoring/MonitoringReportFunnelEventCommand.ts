import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringProxy } from '#game/model/monitoring/MonitoringProxy';

/** Reports a step of the player's progress; those of the main flow once an installation. */
export class MonitoringReportFunnelEventCommand extends SimpleCommand<string> {
  execute({ body: event }: Notification<string>): void {
    const { isMainFlow, isComposedEvent } = MonitoringFunnelEvent.Utils;
    const monitoring = this.facade.retrieveProxy(MonitoringProxy);
    try {
      if (!monitoring.isEventAllowed(event)) return;
      if (isMainFlow(event) || isComposedEvent(event)) monitoring.markEventReported(event);
      monitoring.reportConversionEvent(event);
    } catch {
      // A lost event must not stop whatever the player was doing.
    }
  }
}
