/*
 * Opens the nickname selection, which a first login passes through before the nickname check. The
 * player's present nickname is offered as the default, the background is faded, and the funnel and
 * the tutorial hint are told last.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LoadingSceneNotifications } from '#game/constants/loading/LoadingSceneNotifications';
import { LoadingSceneScreenType } from '#game/constants/loading/LoadingSceneScreenType';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { UserProxy } from '#game/model/user/UserProxy';
import type { NicknameSelectionVO } from '#game/model/user/vo/NicknameSelectionVO';

/**
 * Sent as the body of FADE_BACKGROUND, to say which background belongs to this screen.
 */
const NICKNAME_BACKGROUND = 3;

export class OpenNicknameSelectionScreenCommand extends SimpleCommand {
  execute(): void {
    const nickname: NicknameSelectionVO = { defaultName: this.facade.retrieveProxy(UserProxy).getNickname() };
    // The default name goes out before the screen is made active, so that the screen does not
    // appear without it.
    this.sendNotification(LoadingSceneNotifications.SET_DEFAULT_NICKNAME, nickname);
    this.sendNotification(LoadingSceneNotifications.SET_ACTIVE_SCREEN, LoadingSceneScreenType.NICKNAME_SELECTION);
    this.sendNotification(LoadingSceneNotifications.FADE_BACKGROUND, NICKNAME_BACKGROUND);
    this.sendNotification(
      MonitoringNotifications.REPORT_FUNNEL_EVENT,
      MonitoringFunnelEvent.MainGameFlow.NICKNAME_SELECTION_SHOWN,
    );
    // This hint stays until something stops it, which the nickname check does as its first step.
    this.sendNotification(TutorialNotifications.POINT_AT_THING, TutorialAnnotationOverlayViewTarget.NICKNAME_SELECTION);
  }
}
