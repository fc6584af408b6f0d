import type { DuelMinigameCardChances } from '#game/constants/minigame/DuelMinigameCardChances';
import type { DuelMinigameCards } from '#game/constants/minigame/DuelMinigameCards';

export interface DuelCardInfoVO {
  chances: DuelMinigameCardChances;
  type: DuelMinigameCards;
  /** The card that this one is set against. */
  opposite: DuelMinigameCards;
}
