import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { NetworkCodes } from '#game/constants/network/NetworkCodes';
import { NetworkNotifications } from '#game/constants/network/NetworkNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { LocalStorageKey } from '#game/constants/storage/LocalStorageKey';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { LoginLocalStorageProxy } from '#game/model/login/LoginLocalStorageProxy';
import type { NetworkError } from '#game/model/network/NetworkError';
import { SocialNetworkProxy } from '#game/model/social/SocialNetworkProxy';
import { LocalStorageProxy } from '#game/model/storage/LocalStorageProxy';
import { abandonLogin, dropPlatform } from './abandonLogin';

/** A login request that the server refused or never answered. */
export class HandleLoginResponseFailedCommand extends SimpleCommand<NetworkError> {
  execute({ body: error }: Notification<NetworkError>): void {
    const isGuestRefused = error.code === NetworkCodes.GUEST_LOGIN_IS_NOT_AVAILABLE;
    const isAttaching = this.facade.retrieveProxy(ModelActionsProxy).hasAction(ScenarioNames.SOCIAL_LOGIN_SCENARIO);
    if (isGuestRefused && !isAttaching) {
      // The scenario runs on, finds no platform and opens the login screen.
      this.facade.retrieveProxy(LocalStorageProxy).delete(LocalStorageKey.LAST_LOGIN_PLATFORM);
      this.facade.removeProxy(SocialNetworkProxy);
      return;
    }
    // A custom token that the server no longer knows would be sent, and refused, after every reload.
    if (error.code === NetworkCodes.USER_NOT_FOUND)
      this.facade.retrieveProxy(LoginLocalStorageProxy).clearCustomToken();
    // The remaining steps would work with the user and the session of an earlier login.
    dropPlatform(SocialNetworkProxy.TEMP_SOCIAL_PROXY_NAME);
    abandonLogin();
    if (!isGuestRefused) this.sendNotification(NetworkNotifications.HANDLE_SERVER_ERROR, error);
  }
}
