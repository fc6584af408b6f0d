/*
 * A line of a room's table as shown: the common columns, then the counts of games and results, the
 * points and the state.
 */
import type { LeagueLeaderboardTeamState } from '#game/constants/leaderboard/LeagueLeaderboardTeamState';
import type { AbstractTeamLeaderboardLineViewVO } from './AbstractTeamLeaderboardLineViewVO';

export interface LeaderboardRoomLineViewVO extends AbstractTeamLeaderboardLineViewVO {
  games: number;
  wins: number;
  draws: number;
  losses: number;
  points: number;
  state: LeagueLeaderboardTeamState;
}
