/**
 * Numbers the flying icon kinds from 1 to 12, skipping 5.
 */
export enum FlyingIconType {
  XP = 1,
  STAMINA = 2,
  DISTANCE = 3,
  SHIELD = 4,
  GOLD = 6,
  GOAL_POINTS = 7,
  GOLDEN_BOOT = 8,
  SKIN = 9,
  LEVEL_UP = 10,
  SKILL_POINT = 11,
  PENALTY_POINT = 12,
}
