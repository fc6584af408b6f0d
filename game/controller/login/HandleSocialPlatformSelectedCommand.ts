/*
 * Starts a login with the platform whose button was pressed. The choice reaches the login scenario
 * through local storage and not through the notification, which is why the order of the first
 * three steps matters. Reporting the click and removing the tutorial's pointer come after and do
 * not affect the login.
 */
import type { Notification } from '#engine/framework/Notification';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { SocialNetworkNotifications } from '#game/constants/social/SocialNetworkNotifications';
import type { SocialPlatformType } from '#game/constants/social/SocialPlatformType';
import { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { LoginLocalStorageProxy } from '#game/model/login/LoginLocalStorageProxy';

/** A button of the login screen. */
export class HandleSocialPlatformSelectedCommand extends UserInputCommand<SocialPlatformType> {
  /**
   * UserInputCommand subclasses put their work here instead of in execute.
   */
  protected handledExecute({ body: platform }: Notification<SocialPlatformType>): void {
    // It would lead to the last player's account, whoever signs in now.
    this.facade.retrieveProxy(LoginLocalStorageProxy).clearCustomToken();
    // Stored first: the scenario reads it at once.
    this.sendNotification(SocialNetworkNotifications.UPDATE_SOCIAL_LOCAL_STORAGE, platform);
    this.sendNotification(ApplicationNotifications.START_LOGIN_SCENARIO, true);
    // The event does not carry the platform, so clicks on different buttons are counted as the
    // same step of the funnel.
    this.sendNotification(
      MonitoringNotifications.REPORT_FUNNEL_EVENT,
      MonitoringFunnelEvent.MainGameFlow.LOGIN_CLICKED,
    );
    this.sendNotification(TutorialNotifications.STOP_POINTING_AT_THING, TutorialAnnotationOverlayViewTarget.LOGIN);
  }
}
