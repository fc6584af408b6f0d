/*
 * Removes the error report command and this command itself from the facade, then clears the first
 * session flag in the monitoring proxy, so later funnel errors no longer start a report.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { MonitoringProxy } from '#game/model/monitoring/MonitoringProxy';

/** Ends the first session. */
export class MonitoringResetCommand extends SimpleCommand {
  execute(): void {
    this.facade.removeCommand(MonitoringNotifications.REPORT_FUNNEL_ERROR);
    this.facade.removeCommand(MonitoringNotifications.RESET);
    this.facade.retrieveProxy(MonitoringProxy).setFirstSession(false);
  }
}
