/** The pages of the match screen. */
export enum MatchScreenType {
  MATCH_LIST = 1,
  REWARDS = 3,
  LEADERBOARD_ROOM = 4,
  LEADERBOARD_GLOBAL = 5,
  GOLDEN_BOOT = 6,
  TOURNAMENT = 7,
  TEAM_SELECTION = 8,
  QUICK_MATCH_REWARDS = 9,
  PENALTY_ROOM = 10,
  PENALTY_REWARDS = 11,
  GROUP_PLAYOFF = 12,
}
