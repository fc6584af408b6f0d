/** The reward lists of the match screen, as a flying icon names the one it starts from. */
export enum RewardListId {
  MATCH = 1,
  GOAL_BONUS = 2,
  ASSIST_BONUS = 3,
  QUICK_MATCH = 4,
  PENALTY_GAME = 5,
  PENALTY_ROOM = 6,
}
