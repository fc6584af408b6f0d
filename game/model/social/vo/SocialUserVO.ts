/** The player's identity on a login platform. */
export interface SocialUserVO {
  id?: string;
  fullName?: string;
  avatarUrl?: string;
}
