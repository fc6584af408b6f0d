import type { DuelMinigameCardChances } from '#game/constants/minigame/duel/DuelMinigameCardChances';
import type { DuelMinigameCards } from '#game/constants/minigame/duel/DuelMinigameCards';

export interface DuelCardInfoVO {
  chances: DuelMinigameCardChances;
  type: DuelMinigameCards;
  /** The card that this one is set against. */
  opposite: DuelMinigameCards;
}
