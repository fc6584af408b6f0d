/*
 * Registers three commands with the facade: the funnel error report, the reset and the launch
 * handler that first looks for a referrer. The reset command later removes the error report and
 * itself, while the launch handler is not among those it removes.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { HandleMonitoringNewUserAppLaunchCommand } from './HandleMonitoringNewUserAppLaunchCommand';
import { MonitoringReportFunnelErrorCommand } from './MonitoringReportFunnelErrorCommand';
import { MonitoringResetCommand } from './MonitoringResetCommand';

/** What only a player's first session is watched for. */
export class MonitoringRegisterNewUserCommandsCommand extends SimpleCommand {
  execute(): void {
    this.facade.registerCommands([
      [MonitoringNotifications.REPORT_FUNNEL_ERROR, MonitoringReportFunnelErrorCommand],
      [MonitoringNotifications.RESET, MonitoringResetCommand],
      [MonitoringNotifications.APPLICATION_LAUNCH, HandleMonitoringNewUserAppLaunchCommand],
    ]);
  }
}
