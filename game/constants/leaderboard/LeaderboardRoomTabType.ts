/**
 * Tells the leaderboard tab of a room from its schedule tab.
 */
export enum LeaderboardRoomTabType {
  LEADERBOARD = 1,
  SCHEDULE = 2,
}
