import { ModelProxy } from '#engine/framework/ModelProxy';
import type { RequestType } from '#game/constants/network/RequestType';
import { ProxyNames } from '#game/constants/ProxyNames';
import { LocalStorageKey } from '#game/constants/storage/LocalStorageKey';
import { GeolocationProxy } from '#game/model/geolocation/GeolocationProxy';
import { MonitoringProxy } from '#game/model/monitoring/MonitoringProxy';
import { LoginRequestParams } from '#game/model/network/LoginRequestParams';
import { NetworkProxy } from '#game/model/network/NetworkProxy';
import { NetworkRequestsFactory } from '#game/model/network/NetworkRequestsFactory';
import { PlatformIdentifier } from '#game/model/social/PlatformIdentifier';
import { SocialNetworkProxy } from '#game/model/social/SocialNetworkProxy';
import { LocalStorageProxy } from '#game/model/storage/LocalStorageProxy';
import { LoginLocalStorageProxy } from '../LoginLocalStorageProxy';

/** How one platform's token becomes a session. It is never registered; it only reaches the proxies that are. */
export abstract class ServerLoginStrategy extends ModelProxy {
  /** @param temporary whether it works with the platform being attached instead of the main one */
  constructor(private readonly temporary: boolean) {
    super(ProxyNames.SERVER_LOGIN_STRATEGY);
  }

  /** Settles when the server's answer, or its failure, has been handled. After a failed sign-in it never does. */
  abstract execute(): Promise<void>;

  createRequestParams(
    token: string | null | undefined,
    isTokenCustom: boolean,
    avatar?: string,
    name?: string,
  ): LoginRequestParams {
    const { facade, loginStorage } = this;
    // First: a new installation's identifier also marks its login as the first.
    const { guid } = facade.retrieveProxy(MonitoringProxy);
    const { loginNeverPerformed } = loginStorage;
    return new LoginRequestParams({
      platform: facade.retrieveProxy(PlatformIdentifier).getServerPlatformName(),
      authToken: token,
      guid,
      loginNeverPerformed,
      avatar,
      name,
      referrerKey: loginNeverPerformed
        ? facade.retrieveProxy(LocalStorageProxy).get(LocalStorageKey.REFERRER_KEY)
        : null,
      guestKey: loginStorage.getGuestAuthToken(),
      region: facade.retrieveProxy(GeolocationProxy).region,
      isTokenCustom,
    });
  }

  protected send(type: RequestType, params: LoginRequestParams): Promise<void> {
    const request = this.facade.retrieveProxy(NetworkRequestsFactory).createRequest(type, params);
    return new Promise((resolve) =>
      this.facade.retrieveProxy(NetworkProxy).sendRequest(request.setCallback(() => resolve())),
    );
  }

  protected get socialProxy(): SocialNetworkProxy {
    return this.facade.retrieveProxy(SocialNetworkProxy.nameFor(this.temporary));
  }

  protected get loginStorage(): LoginLocalStorageProxy {
    return this.facade.retrieveProxy(LoginLocalStorageProxy);
  }
}
