/**
 * Numbers the reward kinds from 1, so no member is falsy.
 */
export enum GoldenBootRewardType {
  GOODS = 1,
  LEVEL_UP = 2,
  EXTRA_SHIELD = 3,
  UNLOCK_SKIN = 4,
}
