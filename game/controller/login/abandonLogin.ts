import { facade } from '#engine/framework/Facade';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import type { SocialNetworkProxy } from '#game/model/social/SocialNetworkProxy';

/** Signs out of the platform under that name, if there is one, and unregisters it. */
export function dropPlatform(name: string): void {
  facade.findProxy<SocialNetworkProxy>(name)?.logout();
  facade.removeProxy(name);
}

/** Ends the login or the attach that is under way. */
export function abandonLogin(): void {
  for (const name of [ScenarioNames.LOGIN_SCENARIO, ScenarioNames.SOCIAL_LOGIN_SCENARIO]) {
    facade.sendNotification(ScenarioNotifications.STOP_SCENARIO_BY_NAME, name);
  }
}
