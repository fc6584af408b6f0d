/*
 * Asks for the store to be created and then reports the click to the purchase funnel. The report
 * goes out even if CreateStoreCommand finds a store already standing or no container.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { StoreNotifications } from '#game/constants/store/StoreNotifications';

export class OpenStoreCommand extends SimpleCommand {
  execute(): void {
    this.sendNotification(StoreNotifications.CREATE_STORE);
    this.sendNotification(
      MonitoringNotifications.REPORT_FUNNEL_EVENT,
      MonitoringFunnelEvent.PurchaseFlow.OPEN_STORE_CLICKED,
    );
  }
}
