/*
 * Holds a ranking whose list, and each entry in it, may be null.
 */
import type { PenaltyLeaderboardStandingVO } from './PenaltyLeaderboardStandingVO';

export interface PenaltyLeaderboardVO {
  standings: (PenaltyLeaderboardStandingVO | null)[] | null;
  /** Of the whole ranking. */
  size: number;
  myRank?: number | null;
  totalPoints: number;
}
