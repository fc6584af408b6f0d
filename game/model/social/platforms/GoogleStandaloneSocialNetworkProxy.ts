/*
 * Signs in with Google in a web page. init loads the library and keeps its auth object, which
 * signIn and signOut share, so init has to finish before a sign-in.
 */
import { SocialPlatformType } from '#game/constants/social/SocialPlatformType';
import { platform } from '#game/platform/Platform';
import { settings } from '#game/platform/Settings';
import type { GoogleWebAuth } from '#game/platform/SignInServices';
import { type SignIn, SocialNetworkProxy } from '../SocialNetworkProxy';
import { answerWithin } from './answerWithin';

export class GoogleStandaloneSocialNetworkProxy extends SocialNetworkProxy {
  /** None if the library could not be started. */
  private auth: GoogleWebAuth | undefined;

  constructor(name?: string) {
    super(SocialPlatformType.GOOGLE_STANDALONE, name);
  }

  override async init(): Promise<void> {
    try {
      const library = platform.signIn.googleWeb;
      // The auth2 module must be loaded before it can be set up. Each step has its own limit of 15
      // seconds, so init may take up to 30.
      await answerWithin(library.load('auth2'));
      this.auth = await answerWithin(
        library.init({ client_id: settings.keys.googleClientId ?? '', cookiepolicy: 'single_host_origin' }),
      );
    } catch (error) {
      // The failure is only logged here; it surfaces as a rejection once signIn is called.
      console.error(error);
    }
  }

  protected override async signIn(): Promise<SignIn> {
    if (!this.auth) throw new Error('The sign-in library has not started');
    // The dialog opens only if nobody is signed in already.
    const user = this.auth.getCurrentUser() ?? (await this.auth.signIn());
    const token = user.getAuthResponse().id_token;
    const profile = user.getBasicProfile();
    return { token, user: { id: token, fullName: profile.getName(), avatarUrl: profile.getImageUrl() } };
  }

  protected override async signOut(): Promise<void> {
    await this.auth?.signOut();
  }
}
