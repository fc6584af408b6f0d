/*
 * Passes the chosen platform on to SocialLoginCommand and reports the click. The window is not
 * closed here: its scenario goes on when the attach has succeeded and the player's data is
 * refreshed, so after a failed attempt the invitation is still waiting.
 */
import type { Notification } from '#engine/framework/Notification';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { SocialNetworkNotifications } from '#game/constants/social/SocialNetworkNotifications';
import type { SocialPlatformType } from '#game/constants/social/SocialPlatformType';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';

export class HandleLoginInvitationWindowLoginClickedCommand extends UserInputCommand<SocialPlatformType> {
  protected handledExecute({ body: platform }: Notification<SocialPlatformType>): void {
    this.sendNotification(SocialNetworkNotifications.LOGIN_TO, platform);
    this.sendNotification(
      MonitoringNotifications.REPORT_FUNNEL_EVENT,
      MonitoringFunnelEvent.LoginInvitationFlow.LOGIN_CLICKED,
    );
  }
}
