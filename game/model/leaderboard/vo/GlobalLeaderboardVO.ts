import type { GlobalLeaderboardTeamVO } from './GlobalLeaderboardTeamVO';

/** One page of the ranking of all teams. */
export interface GlobalLeaderboardVO {
  /** Of the whole ranking. */
  size: number;
  list: GlobalLeaderboardTeamVO[];
}
