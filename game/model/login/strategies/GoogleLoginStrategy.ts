/*
 * Logs in with GOOGLE_LOGIN after the platform sign-in; without a custom token, the platform's own
 * is sent.
 */
import { RequestType } from '#game/constants/network/RequestType';
import { SocialLoginStrategy } from './SocialLoginStrategy';

export class GoogleLoginStrategy extends SocialLoginStrategy {
  protected readonly requestType = RequestType.GOOGLE_LOGIN;
  protected readonly usesCustomToken = true;
}
