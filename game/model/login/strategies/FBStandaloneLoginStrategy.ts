/*
 * Logs in with FB_STANDALONE_LOGIN after the platform sign-in, using the platform's own token in
 * every case.
 */
import { RequestType } from '#game/constants/network/RequestType';
import { SocialLoginStrategy } from './SocialLoginStrategy';

export class FBStandaloneLoginStrategy extends SocialLoginStrategy {
  protected readonly requestType = RequestType.FB_STANDALONE_LOGIN;
  protected readonly usesCustomToken = false;
}
