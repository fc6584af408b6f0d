import type { DuelMinigameCards } from '#game/constants/minigame/DuelMinigameCards';
import type { DuelMinigameInfoVO } from './DuelMinigameInfoVO';

/** The duel in progress, filled as it goes: the player's pick, then the server's answer. */
export interface DuelMinigameVO {
  enemyCards: DuelMinigameInfoVO['opponentCards'];
  myCard?: DuelMinigameCards;
  oppositeToPlayer?: DuelMinigameCards;
  success?: boolean;
  enemyCard?: DuelMinigameCards;
}
