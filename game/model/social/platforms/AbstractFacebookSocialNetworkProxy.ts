import { SocialPlatformType } from '#game/constants/social/SocialPlatformType';
import type { FacebookLogin, FacebookStatus } from '#game/platform/SignInServices';
import { type SignIn, SocialNetworkProxy } from '../SocialNetworkProxy';
import { answerWithin } from './answerWithin';

const PERMISSIONS = ['public_profile', 'gaming_user_picture'];
const CONNECTED = 'connected';

/** The Facebook login, alike on a phone and in a page but for the dialog and the sign-out. */
export abstract class AbstractFacebookSocialNetworkProxy extends SocialNetworkProxy {
  constructor(name?: string) {
    super(SocialPlatformType.FB_STANDALONE, name);
  }

  protected abstract get facebook(): FacebookLogin;

  protected abstract openDialog(permissions: readonly string[]): Promise<FacebookStatus>;

  protected override async signIn(): Promise<SignIn> {
    const known = await answerWithin(this.facebook.getLoginStatus());
    const { status, authResponse } = known.status === CONNECTED ? known : await this.openDialog(PERMISSIONS);
    if (status !== CONNECTED || !authResponse) throw new Error(`The login status is "${status}"`);

    const profile = await answerWithin(
      this.facebook.api(`/me?fields=picture,name&access_token=${authResponse.accessToken}`),
    );
    if (!profile?.id) throw new Error('The profile query gave no profile');
    // The user service expects the user id as the token.
    return {
      token: profile.id,
      user: { id: profile.id, fullName: profile.name, avatarUrl: profile.picture?.data?.url },
    };
  }
}
