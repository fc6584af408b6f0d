import { platform } from '#game/platform/Platform';
import { settings } from '#game/platform/Settings';
import type { FacebookStatus, FacebookWebSdk } from '#game/platform/SignInServices';
import { AbstractFacebookSocialNetworkProxy } from './AbstractFacebookSocialNetworkProxy';

export class FacebookStandaloneSocialNetworkProxy extends AbstractFacebookSocialNetworkProxy {
  protected get facebook(): FacebookWebSdk {
    return platform.signIn.facebookWeb;
  }

  protected openDialog(permissions: readonly string[]): Promise<FacebookStatus> {
    return this.facebook.login({ scope: permissions.join(',') });
  }

  protected override async signOut(): Promise<void> {
    await this.facebook.logout();
    // The SDK leaves this cookie at a logout, and reports no later login as connected while it is there.
    this.facebook.setCookie(
      `fblo_${settings.keys.facebookAppId ?? ''}=; path=/; expires=Thu, 01 Jan 1970 00:00:01 GMT`,
    );
  }
}
