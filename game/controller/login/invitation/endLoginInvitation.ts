import { facade } from '#engine/framework/Facade';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { SocialShareNotifications } from '#game/constants/sharing/SocialShareNotifications';
import { SocialNetworkProxy } from '#game/model/social/SocialNetworkProxy';

/** Settles what waits for the invitation: a purchase, which needs a platform, or the lobby's chain of popups. */
export function endLoginInvitation(openedManually: boolean): void {
  const { CONTINUE_SCENARIO_BY_NAME, STOP_SCENARIO_BY_NAME } = ScenarioNotifications;
  const isConnected = facade.findProxy(SocialNetworkProxy)?.isSocialPlatformConnected();
  facade.sendNotification(
    isConnected ? CONTINUE_SCENARIO_BY_NAME : STOP_SCENARIO_BY_NAME,
    ScenarioNames.PURCHASE_START_SCENARIO,
  );
  if (!openedManually) facade.sendNotification(SocialShareNotifications.SOCIAL_SHARE_STEP_COMPLETED);
}
