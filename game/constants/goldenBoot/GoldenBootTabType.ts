/**
 * Tells the reward tab from the leaderboard tab; neither value is falsy.
 */
export enum GoldenBootTabType {
  REWARD = 1,
  LEADERBOARD = 2,
}
