/*
 * Supplies the phone's Facebook plugin to the login of the parent class, which calls openDialog
 * only when the login status is not connected already. The plugin takes the permissions as a list.
 */
import { platform } from '#game/platform/Platform';
import type { FacebookPlugin, FacebookStatus } from '#game/platform/SignInServices';
import { AbstractFacebookSocialNetworkProxy } from './AbstractFacebookSocialNetworkProxy';

export class FacebookNativeSocialNetworkProxy extends AbstractFacebookSocialNetworkProxy {
  protected get facebook(): FacebookPlugin {
    return platform.signIn.facebook;
  }

  protected openDialog(permissions: readonly string[]): Promise<FacebookStatus> {
    return this.facebook.login(permissions);
  }

  protected override async signOut(): Promise<void> {
    await this.facebook.logout();
  }
}
