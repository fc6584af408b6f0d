/**
 * Pairs a team's id with the level for its line.
 */
export interface LeaderboardRoomUpdateTeamLevelVO {
  teamId: string;
  level: number;
}
