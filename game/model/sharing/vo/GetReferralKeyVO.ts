/**
 * Carries a referral key, which may be missing.
 */
export interface GetReferralKeyVO {
  key?: string;
}
