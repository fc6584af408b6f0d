/*
 * Logs a guest in without a platform sign-in: the token kept on the device identifies him, and
 * reusing it leads back to the same account.
 */
import { RequestType } from '#game/constants/network/RequestType';
import { SocialPlatformType } from '#game/constants/social/SocialPlatformType';
import { StringUtils } from '#game/utils/StringUtils';
import { ServerLoginStrategy } from './ServerLoginStrategy';

export class GuestLoginStrategy extends ServerLoginStrategy {
  constructor(
    temporary: boolean,
    private readonly networkType: SocialPlatformType,
  ) {
    super(temporary);
  }

  execute(): Promise<void> {
    const isStage = this.networkType === SocialPlatformType.STAGE_GUEST;
    // A new token is already saved when createRequestParams reads the storage, so authToken and
    // guestKey carry the same value.
    const token = this.loginStorage.getGuestAuthToken() || this.createGuestToken();
    return this.send(
      isStage ? RequestType.STAGE_GUEST_LOGIN : RequestType.GUEST_LOGIN,
      this.createRequestParams(token, false),
    );
  }

  /** Stored before it is sent, so that an account whose first answer was lost is found again. */
  private createGuestToken(): string {
    const token = StringUtils.generateRandomString();
    this.loginStorage.saveAuthCredential(token);
    return token;
  }
}
