import type { RequestType } from '#game/constants/network/RequestType';
import { SocialNetworkNotifications } from '#game/constants/social/SocialNetworkNotifications';
import { ServerLoginStrategy } from './ServerLoginStrategy';

/** Signs in on the platform first, then logs in with what the platform gave. */
export abstract class SocialLoginStrategy extends ServerLoginStrategy {
  protected abstract readonly requestType: RequestType;
  /** Whether a stored custom token is sent in place of the platform's short-lived one. */
  protected abstract readonly usesCustomToken: boolean;

  async execute(): Promise<void> {
    const proxy = this.socialProxy;
    await new Promise<void>((resolve) => proxy.login(resolve, SocialNetworkNotifications.HANDLE_SOCIAL_LOGIN_FAILED));
    const isCustom = this.usesCustomToken && proxy.hasCustomToken();
    const token = isCustom ? proxy.getCustomToken() : proxy.getToken();
    const user = proxy.getUserInfo();
    await this.send(this.requestType, this.createRequestParams(token, isCustom, user?.avatarUrl, user?.fullName));
  }
}
