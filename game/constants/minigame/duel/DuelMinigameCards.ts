/**
 * Numbers the duel cards and lists the three that belong to the enemy.
 */
export enum DuelMinigameCards {
  /**
   * Zero is a valid card, so a truthiness check would mistake `DRIBBLE` for no card.
   */
  DRIBBLE = 0,
  SHOT = 1,
  PASS = 2,
  INTERCEPT = 3,
  BLOCK = 4,
  TACKLE = 5,
}

export const EnemyCards: readonly DuelMinigameCards[] = [
  DuelMinigameCards.INTERCEPT,
  DuelMinigameCards.BLOCK,
  DuelMinigameCards.TACKLE,
];
