import type { SegmentationType } from '#game/constants/user/SegmentationType';
import type { SegmentationUserType } from '#game/constants/user/SegmentationUserType';
import type { UserCredentialsVO } from './UserCredentialsVO';

/** Who the player is on the servers, as one login answer gave it. */
export interface UserDataVO {
  id?: string;
  nickname?: string;
  avatarUrl?: string;
  credentials?: UserCredentialsVO[];
  segmentationType?: Partial<Record<SegmentationType, SegmentationUserType>>;
  sessionId?: string;
  authToken?: string;
  /** This login created the account. */
  firstLogin?: boolean;
  /** The install identifier that the server asks the client to adopt. */
  guid?: string;
  removeReferrerKey?: boolean;
  /** This login attached a platform to the account. */
  accountAttached?: boolean;
  socialConnectionRewardAvailable?: boolean;
  /** Stands in for the platform's own token at later logins. */
  customToken?: string;
}
