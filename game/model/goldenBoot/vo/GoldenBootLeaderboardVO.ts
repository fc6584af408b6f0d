/*
 * A page or range of the ranking; single entries or the whole list may be null.
 */
import type { GoldenBootLeaderboardStandingVO } from './GoldenBootLeaderboardStandingVO';

export interface GoldenBootLeaderboardVO {
  standings: (GoldenBootLeaderboardStandingVO | null)[] | null;
  /** Of the whole ranking. */
  size: number;
}
