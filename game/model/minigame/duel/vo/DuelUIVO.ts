/*
 * What the duel window shows: the two rivals and their hands, without null slots.
 */
import type { DuelCardInfoVO } from './DuelCardInfoVO';
import type { DuelPlayerVO } from './DuelPlayerVO';

export interface DuelUIVO {
  /** From left to right. */
  myCards: readonly DuelCardInfoVO[];
  opponentCards: readonly DuelCardInfoVO[];
  me: DuelPlayerVO;
  enemy: DuelPlayerVO;
}
