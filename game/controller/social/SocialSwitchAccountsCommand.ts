/*
 * Moves the game to the account of the platform held in the temporary social proxy. It records
 * that platform, marks the player as logged out and runs a scenario that removes the scene and
 * loads the game again.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LoadingSceneNotifications } from '#game/constants/loading/LoadingSceneNotifications';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { SocialNetworkNotifications } from '#game/constants/social/SocialNetworkNotifications';
import { call, pause, runScenario, send, unblockInputs } from '#game/model/actions/steps';
import { LoadingProxy } from '#game/model/loading/LoadingProxy';
import { MonitoringProxy } from '#game/model/monitoring/MonitoringProxy';
import { SocialNetworkProxy } from '#game/model/social/SocialNetworkProxy';

/** Loads the game again for the account of the platform being attached. */
export class SocialSwitchAccountsCommand extends SimpleCommand<boolean> {
  execute({ body: isNewUser }: Notification<boolean>): void {
    const proxy = this.facade.retrieveProxy<SocialNetworkProxy>(SocialNetworkProxy.TEMP_SOCIAL_PROXY_NAME);
    // The type comes from the temporary proxy, so the storage names the new platform before the
    // loading starts.
    this.sendNotification(SocialNetworkNotifications.UPDATE_SOCIAL_LOCAL_STORAGE, proxy.getNetworkType());
    this.facade.retrieveProxy(LoadingProxy).loggedIn = false;
    const name = ScenarioNames.SOCIAL_LOGIN_SCENARIO;
    // For a new user, monitoring starts afresh before the report, which then carries the new guid;
    // the pause ends when the response command continues this scenario by name. For a known user
    // the nested steps drop out, and the scene is removed at once.
    runScenario({
      name,
      steps: [
        isNewUser && [
          call(() => this.startFirstSession()),
          send(MonitoringNotifications.REGISTER_NEW_USER_COMMANDS),
          pause(SocialNetworkNotifications.REPORT_USER_CREATED),
        ],
        send(SceneNotifications.REMOVE_CURRENT_SCENE),
        unblockInputs(name),
        send(LoadingSceneNotifications.LOAD_SCENE),
      ],
    });
  }

  private startFirstSession(): void {
    const monitoring = this.facade.retrieveProxy(MonitoringProxy);
    monitoring.regenerateGuid();
    // The first-session flag is set after this call, so clearing cannot undo it.
    monitoring.clear();
    monitoring.setFirstSession(true);
  }
}
