import type { SocialPlatformType } from '#game/constants/social/SocialPlatformType';

/** A login platform attached to the account. */
export interface UserCredentialsVO {
  credentialType: SocialPlatformType;
  credentialValue: string;
}
