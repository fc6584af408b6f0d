export interface AbstractLeaderboardLineViewVO {
  /** Of the team or the player. */
  id: string;
  /** From 1. */
  rank: number;
  name: string;
  isMy: boolean;
}
