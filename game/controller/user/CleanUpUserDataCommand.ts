import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { SocialPlatformType } from '#game/constants/social/SocialPlatformType';
import { LocalStorageKey } from '#game/constants/storage/LocalStorageKey';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { LoginLocalStorageProxy } from '#game/model/login/LoginLocalStorageProxy';
import { LocalStorageProxy } from '#game/model/storage/LocalStorageProxy';
import { forgetPlayer } from './forgetPlayer';

const INSTALLATION_KEYS = [
  LocalStorageKey.MONITORING_GUID,
  LocalStorageKey.USER_STATUS,
  LocalStorageKey.LAST_EVENT,
  LocalStorageKey.LAST_LOGIN_PLATFORM,
];

/** Makes the device forget its player, so that the next launch counts as a first one. */
export class CleanUpUserDataCommand extends SimpleCommand {
  execute(): void {
    forgetPlayer();
    const login = this.facade.retrieveProxy(LoginLocalStorageProxy);
    if (login.lastLoginPlatform === SocialPlatformType.GUEST) login.clearGuestData();
    // The next Google or Apple login would send the deleted account's token.
    login.clearCustomToken();
    for (const key of INSTALLATION_KEYS) this.facade.retrieveProxy(LocalStorageProxy).delete(key);
    this.sendNotification(UINotifications.REMOVE_ALL_BLOCKS_INPUTS_REQUEST);
  }
}
