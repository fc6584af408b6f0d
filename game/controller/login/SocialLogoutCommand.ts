import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { call, runScenario, send } from '#game/model/actions/steps';
import { LogoutModelAction } from '#game/model/login/LogoutModelAction';
import { SocialNetworkProxy } from '#game/model/social/SocialNetworkProxy';

export class SocialLogoutCommand extends SimpleCommand {
  execute(): void {
    runScenario({
      name: ScenarioNames.SOCIAL_LOGIN_SCENARIO,
      steps: [
        send(MonitoringNotifications.RESET),
        new LogoutModelAction(),
        call(() => this.facade.removeProxy(SocialNetworkProxy)),
        send(ApplicationNotifications.RELOAD_APPLICATION),
      ],
    });
  }
}
