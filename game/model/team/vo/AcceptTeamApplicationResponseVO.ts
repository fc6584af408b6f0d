/**
 * Carries the moment at which an accepted application runs out.
 */
export interface AcceptTeamApplicationResponseVO {
  expirationTime: number;
}
