/*
 * Signs in with Google on a phone, first without a dialog and then, if that fails, with one. Both
 * ways yield the same kind of account, from which signIn builds the token and the user. Only a
 * failure of the dialog makes the whole sign-in fail.
 */
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { SocialPlatformType } from '#game/constants/social/SocialPlatformType';
import { platform } from '#game/platform/Platform';
import { settings } from '#game/platform/Settings';
import type { GoogleAccount, GoogleParams } from '#game/platform/SignInServices';
import { type SignIn, SocialNetworkProxy } from '../SocialNetworkProxy';
import { answerWithin } from './answerWithin';

export class GoogleNativeSocialNetworkProxy extends SocialNetworkProxy {
  constructor(name?: string) {
    super(SocialPlatformType.GOOGLE_STANDALONE, name);
  }

  protected override async signIn(): Promise<SignIn> {
    const params = { webClientId: settings.keys.googleClientId ?? '' };
    // A silent attempt that runs out of time is also caught here and leads to the dialog.
    const { idToken, displayName, imageUrl } = await this.signInSilently(params).catch((code) => {
      console.log(`Silent Google native login failed. Code: ${code}`);
      return this.openDialog(params);
    });
    return { token: idToken, user: { id: idToken, fullName: displayName, avatarUrl: imageUrl } };
  }

  protected override async signOut(): Promise<void> {
    console.log(await platform.signIn.google.logout());
  }

  /**
   * Being async, it turns even a direct throw of the plugin into a rejection, which signIn
   * catches.
   */
  private async signInSilently(params: GoogleParams): Promise<GoogleAccount> {
    return answerWithin(platform.signIn.google.trySilentLogin(params));
  }

  /**
   * No time limit here, since the player may take long over the dialog.
   */
  private async openDialog(params: GoogleParams): Promise<GoogleAccount> {
    try {
      return await platform.signIn.google.login(params);
    } catch (error) {
      console.log(
        error instanceof Error
          ? `Google native login caught exception: ${error}`
          : `Google native login failed. Code: ${error}`,
      );
      this.sendNotification(
        MonitoringNotifications.REPORT_FUNNEL_EVENT,
        MonitoringFunnelEvent.MainGameFlow.GOOGLE_LOGIN_FAILED,
      );
      throw error;
    }
  }
}
