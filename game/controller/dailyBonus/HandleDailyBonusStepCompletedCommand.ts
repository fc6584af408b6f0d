/*
 * Decides what the lobby shows after the daily bonus step: a hint at the match button, an
 * invitation to sign in, or an offer to share. The choice is made once the lobby is free and rests
 * on a flag in the sharing proxy, on the session and on whether a social platform is connected. A
 * tutorial session ends the chain at once.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LoginInvitationWindowNotifications } from '#game/constants/login/LoginInvitationWindowNotifications';
import { SocialShareNotifications } from '#game/constants/sharing/SocialShareNotifications';
import { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { isInMatch, waitForFreeLobby } from '#game/controller/ui/freeMoments';
import { call, runScenario } from '#game/model/actions/steps';
import { MonitoringProxy } from '#game/model/monitoring/MonitoringProxy';
import { SocialSharingProxy } from '#game/model/sharing/SocialSharingProxy';
import { SocialNetworkProxy } from '#game/model/social/SocialNetworkProxy';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';
import { PlatformUtils } from '#game/utils/PlatformUtils';
import { RandomUtils } from '#game/utils/RandomUtils';

/** A guest is asked to share or to sign in, with equal chance. */
const SHARING_CHANCE = 0.5;

/** Hands over to the lobby's popups, which come once a run and spare a newcomer. */
export class HandleDailyBonusStepCompletedCommand extends SimpleCommand {
  execute(): void {
    if (this.facade.retrieveProxy(TutorialProxy).isTutorialSession) return;
    runScenario({ steps: [waitForFreeLobby(), call(() => this.leadOn())] });
  }

  private leadOn(): void {
    // A match may have begun during the wait. Leaving before the flag is set keeps the popup for a
    // later visit to the lobby.
    if (isInMatch()) return;
    const sharing = this.facade.retrieveProxy(SocialSharingProxy);
    // In a first session the flag isn't set, as the player gets the hint without having seen a
    // popup.
    if (sharing.lobbySocialPopupShown || this.facade.retrieveProxy(MonitoringProxy).firstSession) {
      this.sendNotification(TutorialNotifications.POINT_AT_THING, TutorialAnnotationOverlayViewTarget.MATCH_BUTTON);
      return;
    }
    sharing.lobbySocialPopupShown = true;
    // A connected player has no need to sign in, so sharing is chosen whatever the draw says. The
    // network proxy may be absent, which counts as not connected and leaves the decision to the
    // draw.
    const asksToShare =
      RandomUtils.chance(SHARING_CHANCE) || this.facade.findProxy(SocialNetworkProxy)?.isSocialPlatformConnected();
    // On iOS no sharing is offered; the step is reported as completed, so that whatever waits for
    // it can go on.
    if (!asksToShare) this.sendNotification(LoginInvitationWindowNotifications.START_SCENARIO, false);
    else if (PlatformUtils.isIOS()) this.sendNotification(SocialShareNotifications.SOCIAL_SHARE_STEP_COMPLETED);
    else this.sendNotification(SocialShareNotifications.START_SOCIAL_SHARING_SCENARIO);
  }
}
