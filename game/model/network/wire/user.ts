/*
 * Shapes the account side: credentials, the profile, the answers to login, merging and validation,
 * and social data. Credentials pair a platform type with a value, and the same pair is used in
 * requests.
 */
import type { SocialPlatformType } from '#game/constants/social/SocialPlatformType';
import type { SegmentationType } from '#game/constants/user/SegmentationType';
import type { SegmentationUserType } from '#game/constants/user/SegmentationUserType';

export interface CredentialsJson {
  credentialType: SocialPlatformType;
  credentialValue: string;
}

export interface UserInfoJson {
  userId: string;
  nickname: string;
  avatarUrl?: string;
  userCredentials?: CredentialsJson[];
  /**
   * `Partial` means that a segmentation may have no entry, so a lookup can give undefined.
   */
  segmentationType?: Partial<Record<SegmentationType, SegmentationUserType>>;
}

/**
 * Every field is optional, so neither the token nor the user may be read without a check.
 */
export interface LoginJson {
  authToken?: string;
  userInfo?: UserInfoJson;
  sessionInfo?: { sessionId: string };
  firstLogin?: boolean;
  originGuid?: string;
  removeReferrerKey?: boolean;
  accountAttached?: boolean;
  socialConnectionRewardAvailable?: boolean;
  customToken?: string;
}

/** The answer to a new face, which may change the player's picture. */
export interface FaceJson {
  avatarUrl?: string;
}

export interface ReferralKeyJson {
  key: string;
}

export interface MergeAccountsJson {
  isCurrentPlayerActive: boolean;
  userCredentials?: CredentialsJson[];
  newGuid?: string;
}

export interface ValidateCredentialsJson {
  isCredentialsValid: boolean;
}

export interface SocialUserDataJson {
  socialId: string;
  level: number;
}
