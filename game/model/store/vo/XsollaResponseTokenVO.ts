/**
 * Carries a single access token as a plain string.
 */
export interface XsollaResponseTokenVO {
  accessToken: string;
}
