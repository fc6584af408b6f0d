/*
 * Chooses a social network proxy from the stored platform type and the device, registers it with
 * the facade and waits for its initialisation before completing. The login scenario runs this
 * action ahead of the server login, which can then find the proxy under the name
 * SocialNetworkProxy.NAME. Choosing and installing are separate methods that take the type and
 * name as parameters, so a subclass can install another platform under a different name.
 */
import { SocialPlatformType } from '#game/constants/social/SocialPlatformType';
import { ModelAction } from '#game/model/actions/ModelAction';
import { AppleNativeSocialNetworkProxy } from '#game/model/social/platforms/AppleNativeSocialNetworkProxy';
import { FacebookNativeSocialNetworkProxy } from '#game/model/social/platforms/FacebookNativeSocialNetworkProxy';
import { FacebookStandaloneSocialNetworkProxy } from '#game/model/social/platforms/FacebookStandaloneSocialNetworkProxy';
import { GoogleNativeSocialNetworkProxy } from '#game/model/social/platforms/GoogleNativeSocialNetworkProxy';
import { GoogleStandaloneSocialNetworkProxy } from '#game/model/social/platforms/GoogleStandaloneSocialNetworkProxy';
import { GuestSocialNetworkProxy } from '#game/model/social/platforms/GuestSocialNetworkProxy';
import { SocialNetworkProxy } from '#game/model/social/SocialNetworkProxy';
import { EnvironmentConfig } from '#game/platform/EnvironmentConfig';
import { PlatformUtils } from '#game/utils/PlatformUtils';
import { LoginLocalStorageProxy } from './LoginLocalStorageProxy';

/** Registers and prepares the proxy of the platform that the device remembers. */
export class CreateSocialPlatformAction extends ModelAction {
  override execute(): void {
    this.install(this.facade.retrieveProxy(LoginLocalStorageProxy).lastLoginPlatform, SocialNetworkProxy.NAME);
  }

  /** None for a platform that this build lacks. */
  createSocialNetworkProxy(type: SocialPlatformType | null, name: string): SocialNetworkProxy | undefined {
    const isNative = PlatformUtils.isNative();
    switch (type) {
      case SocialPlatformType.FB_STANDALONE:
        return isNative ? new FacebookNativeSocialNetworkProxy(name) : new FacebookStandaloneSocialNetworkProxy(name);
      case SocialPlatformType.GOOGLE_STANDALONE:
        return isNative ? new GoogleNativeSocialNetworkProxy(name) : new GoogleStandaloneSocialNetworkProxy(name);
      // Depends on iOS, not merely on a native build, so elsewhere a remembered Apple login yields
      // no proxy.
      case SocialPlatformType.APPLE_STANDALONE:
        return PlatformUtils.isIOS() ? new AppleNativeSocialNetworkProxy(name) : undefined;
      case SocialPlatformType.GUEST:
        return new GuestSocialNetworkProxy(type, name);
      case SocialPlatformType.STAGE_GUEST:
        // Exists only while the debug setting is on; otherwise it is treated like an unknown
        // platform.
        return EnvironmentConfig.debug ? new GuestSocialNetworkProxy(type, name) : undefined;
      default:
        return undefined;
    }
  }

  protected async install(type: SocialPlatformType | null, name: string): Promise<void> {
    const proxy = this.createSocialNetworkProxy(type, name);
    if (proxy) {
      // Registration comes before init, so the proxy is already part of the facade while it
      // initialises.
      this.facade.registerProxy(proxy);
      await proxy.init();
    }
    // Reached without a proxy too: a device that remembers no platform still lets the sequence go
    // on.
    this.makeCompleteCallback();
  }
}
