/*
 * Signs in through the platform's Apple plugin and passes the authorization code on as the token,
 * with the player's name when there is one.
 */
import { SocialPlatformType } from '#game/constants/social/SocialPlatformType';
import { platform } from '#game/platform/Platform';
import { type SignIn, SocialNetworkProxy } from '../SocialNetworkProxy';

const SCOPE_FULL_NAME = 0;
const SCOPE_EMAIL = 1;

export class AppleNativeSocialNetworkProxy extends SocialNetworkProxy {
  constructor(name?: string) {
    super(SocialPlatformType.APPLE_STANDALONE, name);
  }

  /** Apple has no silent sign-in, so a player with a custom token is spared its dialog. */
  protected override async signIn(): Promise<SignIn> {
    if (this.hasCustomToken()) return { token: this.getCustomToken(), user: {} };
    const { authorizationCode, fullName: name } = await platform.signIn.apple.signin({
      requestedScopes: [SCOPE_FULL_NAME, SCOPE_EMAIL],
    });
    // A nickname wins over the name parts. When all are missing the joined text is empty, and it
    // becomes undefined.
    const fullName = name?.nickname || [name?.givenName, name?.familyName].join('') || undefined;
    return { token: authorizationCode, user: { fullName } };
  }
}
