import type { Node } from '#engine/core/Node';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import type { LobbyQuickMatchViewVO } from '#game/model/lobby/vo/LobbyQuickMatchViewVO';
import type { UpdateTeamOnlineVO } from '#game/model/team/vo/UpdateTeamOnlineVO';
import { EventSlotViewLogic } from './EventSlotViewLogic';
import { LobbyQuickMatchViewLogic } from './LobbyQuickMatchViewLogic';

/** Raises the events of its card as its own. */
export class LobbyQuickMatchContainerViewLogic extends EventSlotViewLogic<
  LobbyQuickMatchViewVO,
  LobbyQuickMatchViewLogic
> {
  protected readonly prefabs = { small: AssetsNames.LOBBY_QUICK_MATCH_MINI, full: AssetsNames.LOBBY_QUICK_MATCH };

  get id(): string | undefined {
    return this.data?.matchId;
  }

  /** The card writes the count into the record that both hold, so the next card knows it too. */
  updateOnline(update: UpdateTeamOnlineVO): void {
    this.card?.updateOnline(update);
  }

  protected createCard(node: Node): LobbyQuickMatchViewLogic {
    const card = new LobbyQuickMatchViewLogic(node);
    const { PLAY_CLICKED, CLAIM_CLICKED, INFO_CLICKED } = LobbyQuickMatchViewLogic;
    for (const name of [PLAY_CLICKED, CLAIM_CLICKED, INFO_CLICKED]) this.forward(card, name);
    return card;
  }
}
