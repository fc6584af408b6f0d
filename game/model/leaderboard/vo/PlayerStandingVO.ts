/** A line of a ranking of players. */
export interface PlayerStandingVO {
  userId: string;
  nickname: string;
  avatar?: string;
  premiumUntil?: number;
  score: number;
  /** From 1. */
  standing: number;
}
