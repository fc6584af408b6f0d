/*
 * A line of the global ranking as shown, with wins and league.
 */
import type { AbstractTeamLeaderboardLineViewVO } from './AbstractTeamLeaderboardLineViewVO';

export interface LeaderboardGlobalLineViewVO extends AbstractTeamLeaderboardLineViewVO {
  wins: number;
  league: number;
}
