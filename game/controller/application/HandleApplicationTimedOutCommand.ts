/*
 * Answers a timeout by restarting the application.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';

export class HandleApplicationTimedOutCommand extends SimpleCommand {
  execute(): void {
    // Monitoring is reset before the reload is requested, so the new start does not begin with the
    // old run's monitoring state.
    this.sendNotification(MonitoringNotifications.RESET);
    this.sendNotification(ApplicationNotifications.RELOAD_APPLICATION);
  }
}
