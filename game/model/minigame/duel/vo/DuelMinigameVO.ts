import type { DuelMinigameCards } from '#game/constants/minigame/duel/DuelMinigameCards';
import type { DuelAnimationVO } from './DuelAnimationVO';
import type { DuelCardInfoVO } from './DuelCardInfoVO';
import type { DuelMinigameInfoVO } from './DuelMinigameInfoVO';

const HAND_SIZE = 3;

/** The duel in progress, filled as it goes: the player's pick, then the server's answer. */
export class DuelMinigameVO {
  myCard: DuelMinigameCards;
  oppositeToPlayer: DuelMinigameCards;
  enemyCard: DuelMinigameCards;
  success = false;

  private constructor(
    readonly opponent: DuelMinigameInfoVO,
    readonly myCards: readonly DuelCardInfoVO[],
    readonly enemyCards: readonly DuelCardInfoVO[],
  ) {
    this.myCard = myCards[0].type;
    this.oppositeToPlayer = myCards[0].opposite;
    this.enemyCard = enemyCards[0].type;
  }

  /** None unless the player has a full hand and the opponent a card to answer with. */
  static deal(info: DuelMinigameInfoVO | null | undefined): DuelMinigameVO | undefined {
    if (!info) return undefined;
    const [mine, his] = [info.playerCards, info.opponentCards].map((cards) => cards.filter((card) => card !== null));
    if (mine.length < HAND_SIZE || his.length === 0) return undefined;
    return new DuelMinigameVO(info, mine.slice(0, HAND_SIZE), his);
  }

  choose(card: DuelMinigameCards): void {
    this.myCard = card;
    this.oppositeToPlayer = this.myCards.find(({ type }) => type === card)?.opposite ?? this.oppositeToPlayer;
  }

  /** A defence that was never dealt cannot be shown: the first that was stands in for it. */
  decide(success: boolean, defence: DuelMinigameCards): void {
    this.success = success;
    if (this.enemyCards.some(({ type }) => type === defence)) this.enemyCard = defence;
  }

  createView(): DuelAnimationVO {
    const { myCard, success, enemyCard, oppositeToPlayer, enemyCards } = this;
    return { type: myCard, success, enemyType: enemyCard, oppositeToPlayer, enemyCards };
  }
}
