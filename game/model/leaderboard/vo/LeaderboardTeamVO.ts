/*
 * A row of a room's table: games, draws, losses, points and state join the inherited columns,
 * among which are the wins.
 */
import type { LeagueLeaderboardTeamState } from '#game/constants/leaderboard/LeagueLeaderboardTeamState';
import type { AbstractLeaderboardTeamVO } from './AbstractLeaderboardTeamVO';

export interface LeaderboardTeamVO extends AbstractLeaderboardTeamVO {
  games: number;
  draws: number;
  losses: number;
  points: number;
  state: LeagueLeaderboardTeamState;
}
