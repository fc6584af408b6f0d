import type { DuelMinigameCards } from '#game/constants/minigame/duel/DuelMinigameCards';
import type { DuelCardInfoVO } from './DuelCardInfoVO';

/** A decided duel, as its views play it. */
export interface DuelAnimationVO {
  /** The player's card. */
  type: DuelMinigameCards;
  success: boolean;
  enemyType: DuelMinigameCards;
  /** The defence that the player's card fears most. */
  oppositeToPlayer: DuelMinigameCards;
  enemyCards: readonly DuelCardInfoVO[];
}
