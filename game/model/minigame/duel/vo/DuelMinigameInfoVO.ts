/*
 * The opponent and both hands as received. Slots may be null; DuelMinigameVO.deal drops those.
 */
import type { AbstractMinigameInfoVO } from '#game/model/minigame/vo/AbstractMinigameInfoVO';
import type { DuelCardInfoVO } from './DuelCardInfoVO';

export interface DuelMinigameInfoVO extends AbstractMinigameInfoVO {
  playerCards: (DuelCardInfoVO | null)[];
  opponentCards: (DuelCardInfoVO | null)[];
}
