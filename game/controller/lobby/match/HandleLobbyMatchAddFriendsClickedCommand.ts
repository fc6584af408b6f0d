/*
 * Answers the add friends button of the match screen: it reports the click to the monitoring
 * funnel and then starts the social sharing scenario.
 */
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { SocialShareNotifications } from '#game/constants/sharing/SocialShareNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';

export class HandleLobbyMatchAddFriendsClickedCommand extends UserInputCommand {
  /**
   * The report goes out first, so it counts clicks, whether or not anything is shared afterwards.
   */
  protected handledExecute(): void {
    this.sendNotification(
      MonitoringNotifications.REPORT_FUNNEL_EVENT,
      MonitoringFunnelEvent.SocialFlow.ADD_FRIENDS_CLICKED,
    );
    this.sendNotification(SocialShareNotifications.START_SOCIAL_SHARING_SCENARIO);
  }
}
