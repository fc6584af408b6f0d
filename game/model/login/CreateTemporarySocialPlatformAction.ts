import type { SocialPlatformType } from '#game/constants/social/SocialPlatformType';
import { SocialNetworkProxy } from '#game/model/social/SocialNetworkProxy';
import { CreateSocialPlatformAction } from './CreateSocialPlatformAction';

/** Registers and prepares the proxy of a platform to attach, beside the main one. */
export class CreateTemporarySocialPlatformAction extends CreateSocialPlatformAction {
  constructor(private readonly platform: SocialPlatformType) {
    super();
  }

  override execute(): void {
    this.install(this.platform, SocialNetworkProxy.TEMP_SOCIAL_PROXY_NAME);
  }
}
