/*
 * Logs in with APPLE_LOGIN after the platform sign-in, preferring a stored custom token over the
 * platform's.
 */
import { RequestType } from '#game/constants/network/RequestType';
import { SocialLoginStrategy } from './SocialLoginStrategy';

export class AppleStandaloneLoginStrategy extends SocialLoginStrategy {
  protected readonly requestType = RequestType.APPLE_LOGIN;
  protected readonly usesCustomToken = true;
}
