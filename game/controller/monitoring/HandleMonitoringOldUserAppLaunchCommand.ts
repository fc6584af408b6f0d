/*
 * Sends two notifications in a fixed order: the funnel event for the launch, then the one that
 * continues the preload scenario by name. The subclass for new players runs this same execute as
 * the last step of its own scenario.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';

/** Reports the launch and lets the preload, which waits for that, go on. */
export class HandleMonitoringOldUserAppLaunchCommand extends SimpleCommand {
  execute(): void {
    this.sendNotification(MonitoringNotifications.REPORT_FUNNEL_EVENT, MonitoringFunnelEvent.MainGameFlow.APP_LAUNCH);
    this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, ScenarioNames.PRELOAD_APPLICATION_SCENARIO);
  }
}
