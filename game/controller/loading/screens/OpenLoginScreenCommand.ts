/*
 * Shows the login screen on the loading scene, reports it to the funnel and points the tutorial
 * hint at it. It is reached after the preload when no login is stored, and again when a login ends
 * without a platform.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LoadingSceneNotifications } from '#game/constants/loading/LoadingSceneNotifications';
import { LoadingSceneScreenType } from '#game/constants/loading/LoadingSceneScreenType';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';

export class OpenLoginScreenCommand extends SimpleCommand {
  execute(): void {
    this.sendNotification(
      MonitoringNotifications.REPORT_FUNNEL_EVENT,
      MonitoringFunnelEvent.MainGameFlow.LOGIN_POPUP_SHOWN,
    );
    this.sendNotification(LoadingSceneNotifications.SET_ACTIVE_SCREEN, LoadingSceneScreenType.LOGIN);
    // Comes after the screen is made active, so that the target is there to point at.
    this.sendNotification(TutorialNotifications.POINT_AT_THING, TutorialAnnotationOverlayViewTarget.LOGIN);
  }
}
