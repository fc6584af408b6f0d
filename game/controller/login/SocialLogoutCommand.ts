/*
 * Logs the player out and restarts the application. The steps run in sequence: LogoutModelAction
 * comes before the platform proxy is removed, and the local player is forgotten before the reload,
 * which has to be last because it ends what is running.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { forgetPlayer } from '#game/controller/user/forgetPlayer';
import { call, send, sequence } from '#game/model/actions/steps';
import { LogoutModelAction } from '#game/model/login/LogoutModelAction';
import { SocialNetworkProxy } from '#game/model/social/SocialNetworkProxy';

export class SocialLogoutCommand extends SimpleCommand {
  execute(): void {
    // Not listed among the scenarios, which a reload stops: a logout has to finish.
    sequence([
      send(MonitoringNotifications.RESET),
      new LogoutModelAction(),
      call(() => this.facade.removeProxy(SocialNetworkProxy)),
      call(forgetPlayer),
      send(ApplicationNotifications.RELOAD_APPLICATION),
    ]).run();
  }
}
