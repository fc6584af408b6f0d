import { LocalStorageKey } from '#game/constants/storage/LocalStorageKey';
import { ModelAction } from '#game/model/actions/ModelAction';
import { SocialNetworkProxy } from '#game/model/social/SocialNetworkProxy';
import { LocalStorageProxy } from '#game/model/storage/LocalStorageProxy';
import { LoginLocalStorageProxy } from './LoginLocalStorageProxy';

/** Signs out of the main platform, then forgets it. The guest token stays, and with it the guest's account. */
export class LogoutModelAction extends ModelAction {
  override execute(): void {
    const proxy = this.facade.findProxy(SocialNetworkProxy);
    if (proxy) proxy.logout(() => this.forgetPlatform());
    else this.forgetPlatform();
  }

  private forgetPlatform(): void {
    this.facade.retrieveProxy(LocalStorageProxy).delete(LocalStorageKey.LAST_LOGIN_PLATFORM);
    this.facade.retrieveProxy(LoginLocalStorageProxy).clearCustomToken();
    this.makeCompleteCallback();
  }
}
