/*
 * A row of the global ranking, which also tells the team's league.
 */
import type { AbstractLeaderboardTeamVO } from './AbstractLeaderboardTeamVO';

export interface GlobalLeaderboardTeamVO extends AbstractLeaderboardTeamVO {
  league: number;
}
