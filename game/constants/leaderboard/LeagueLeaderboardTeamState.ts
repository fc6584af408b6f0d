/** Whether a team stands in the promotion or the relegation zone of its table. */
export enum LeagueLeaderboardTeamState {
  NONE = 0,
  GOING_UP = 1,
  GOING_DOWN = 2,
}
