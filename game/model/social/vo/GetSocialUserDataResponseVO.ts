/**
 * Carries a social user's id and level, either of which may be missing.
 */
export interface GetSocialUserDataResponseVO {
  socialId?: string;
  level?: number;
}
