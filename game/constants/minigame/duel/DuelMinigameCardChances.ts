/**
 * Grades a card's chance in four ascending steps, starting at 1.
 */
export enum DuelMinigameCardChances {
  LOW = 1,
  MID = 2,
  HIGH = 3,
  VERY_HIGH = 4,
}
