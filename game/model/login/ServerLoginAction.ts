/*
 * Chooses a login strategy by the network type of the platform's proxy, runs it and completes when
 * its promise resolves. The temporary flag picks the proxy here and is passed on to the strategy,
 * so that both work with the same platform. While the strategy's promise stays unsettled, the
 * action stays incomplete.
 */
import { SocialPlatformType } from '#game/constants/social/SocialPlatformType';
import { ModelAction } from '#game/model/actions/ModelAction';
import { SocialNetworkProxy } from '#game/model/social/SocialNetworkProxy';
import { AppleStandaloneLoginStrategy } from './strategies/AppleStandaloneLoginStrategy';
import { FBStandaloneLoginStrategy } from './strategies/FBStandaloneLoginStrategy';
import { GoogleLoginStrategy } from './strategies/GoogleLoginStrategy';
import { GuestLoginStrategy } from './strategies/GuestLoginStrategy';
import type { ServerLoginStrategy } from './strategies/ServerLoginStrategy';

/** Logs in with the main platform, or with the one being attached. Without such a platform it completes at once. */
export class ServerLoginAction extends ModelAction {
  constructor(private readonly temporary = false) {
    super();
  }

  override execute(): void {
    const proxy = this.facade.findProxy<SocialNetworkProxy>(SocialNetworkProxy.nameFor(this.temporary));
    if (proxy)
      this.createStrategy(proxy.getNetworkType())
        .execute()
        .then(() => this.makeCompleteCallback());
    else this.makeCompleteCallback();
  }

  /**
   * There is no default case: under strict null checks, a new platform type without a case here
   * fails to compile.
   */
  private createStrategy(type: SocialPlatformType): ServerLoginStrategy {
    switch (type) {
      case SocialPlatformType.FB_STANDALONE:
        return new FBStandaloneLoginStrategy(this.temporary);
      case SocialPlatformType.GOOGLE_STANDALONE:
        return new GoogleLoginStrategy(this.temporary);
      case SocialPlatformType.APPLE_STANDALONE:
        return new AppleStandaloneLoginStrategy(this.temporary);
      // Both guest types share one strategy, which needs the type to choose its request.
      case SocialPlatformType.GUEST:
      case SocialPlatformType.STAGE_GUEST:
        return new GuestLoginStrategy(this.temporary, type);
    }
  }
}
