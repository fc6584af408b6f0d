/*
 * Builds the login invitation window inside its scenario and fills it with the reward and the
 * login options. The view is wrapped in a mediator and registered before it gets its data. The
 * body tells whether the player opened the window by hand.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { instantiateWindow } from '#game/controller/ui/windowSteps';
import { SocialConfigProxy } from '#game/model/social/SocialConfigProxy';
import { EnvironmentConfig } from '#game/platform/EnvironmentConfig';
import { PlatformUtils } from '#game/utils/PlatformUtils';
import { LoginInvitationWindowMediator } from '#game/view/mediators/login/LoginInvitationWindowMediator';
import { LoginInvitationWindowViewLogic } from '#game/view/vl/login/LoginInvitationWindowViewLogic';
import { endLoginInvitation } from './endLoginInvitation';

const SCENARIO_NAME = ScenarioNames.LOGIN_INVITATION_WINDOW_SCENARIO;

export class CreateLoginInvitationWindowViewCommand extends SimpleCommand<boolean> {
  execute({ body: openedManually }: Notification<boolean>): void {
    const node = instantiateWindow(AssetsNames.LOGIN_INVITATION_WINDOW, SCENARIO_NAME);
    // With no window there is nothing for the player to close, so the waiting purchase or popup
    // chain is settled right here.
    if (!node) {
      endLoginInvitation(openedManually);
      return;
    }
    const view = new LoginInvitationWindowViewLogic(node);
    this.sendNotification(UINotifications.REGISTER_UI_WINDOW, new LoginInvitationWindowMediator(view, SCENARIO_NAME));
    // The debug login depends on the environment and the Apple login on iOS; the view only
    // receives the finished flags.
    view.setData({
      reward: this.facade.retrieveProxy(SocialConfigProxy).getSocialPlatformConnectionReward(),
      debugLoginAvailable: EnvironmentConfig.debug,
      appleLoginAvailable: PlatformUtils.isIOS(),
    });
    // An invitation that came up by itself is not reported as opened.
    if (openedManually) {
      this.sendNotification(
        MonitoringNotifications.REPORT_FUNNEL_EVENT,
        MonitoringFunnelEvent.LoginInvitationFlow.WINDOW_OPENED,
      );
    }
  }
}
