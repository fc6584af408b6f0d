/** Every reward, price, balance and bonus is an amount of one of these. */
export enum GoodsType {
  EXPERIENCE = 1,
  GOLD = 2,
  STAMINA = 3,
  GOALS = 4,
  DISTANCE = 5,
  SHIELD = 6,
  TACKLE_TOKEN = 7,
  GOAL_POINTS = 8,
  GOLDEN_BOOT = 9,
  SKILL_POINT = 10,
  PENALTY_POINT = 11,
}
