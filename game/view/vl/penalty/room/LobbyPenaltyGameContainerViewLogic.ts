import type { Node } from '#engine/core/Node';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import type { LobbyPenaltyGameButtonViewVO } from '#game/model/penalty/vo/LobbyPenaltyGameButtonViewVO';
import { EventSlotViewLogic } from '#game/view/vl/lobby/match/matchList/EventSlotViewLogic';
import { LobbyPenaltyGameButtonViewLogic as Card } from './LobbyPenaltyGameButtonViewLogic';

/** The penalty room's place in the match list. It raises the events of its card as its own. */
export class LobbyPenaltyGameContainerViewLogic extends EventSlotViewLogic<LobbyPenaltyGameButtonViewVO, Card> {
  static readonly EVENTS = [
    Card.PLAY_CLICKED,
    Card.CLAIM_CLICKED,
    Card.INFO_CLICKED,
    Card.MULTIPLIER_CLICKED,
    Card.LEADERBOARD_CLICKED,
  ];

  protected readonly prefabs = { small: AssetsNames.LOBBY_PENALTY_GAME_MINI, full: AssetsNames.LOBBY_PENALTY_GAME };
  /** Kept for the full card, which is built when the room opens. */
  private multiplier = 1;

  get id(): string | undefined {
    return this.data?.id;
  }

  updateRanking(ranking: number | null | undefined): void {
    if (this.data) this.setData({ ...this.data, ranking });
  }

  updateOnline(currentOnline: number): void {
    if (this.data) this.setData({ ...this.data, currentOnline });
  }

  selectMultiplier(multiplier: number): void {
    this.multiplier = multiplier;
    this.card?.selectMultiplier(multiplier);
  }

  protected createCard(node: Node): Card {
    const card = new Card(node);
    card.selectMultiplier(this.multiplier);
    for (const name of LobbyPenaltyGameContainerViewLogic.EVENTS) this.forward(card, name);
    return card;
  }
}
