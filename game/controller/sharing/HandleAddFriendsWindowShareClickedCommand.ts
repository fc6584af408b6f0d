/*
 * Answers the share button by reporting the invite click and then asking for the share dialog.
 */
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { SocialShareNotifications } from '#game/constants/sharing/SocialShareNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';

export class HandleAddFriendsWindowShareClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    this.sendNotification(
      MonitoringNotifications.REPORT_FUNNEL_EVENT,
      MonitoringFunnelEvent.SocialFlow.SHARE_INVITE_CLICKED,
    );
    // The report above has no condition, so it goes out even when the dialog command finds no key.
    this.sendNotification(SocialShareNotifications.OPEN_SHARE_DIALOG);
  }
}
