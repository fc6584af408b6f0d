/*
 * Builds a scrolling list with one shelf per season and passes calls on to the shelves. A tap on a
 * trophy's claim button comes up through its shelf and leaves here under this class's own event
 * name, with season and trophy type as data.
 */
import type { LobbyPlayerClaimTrophyVO } from '#game/model/lobby/vo/LobbyPlayerClaimTrophyVO';
import type { LobbyPlayerTrophyShelfVO } from '#game/model/lobby/vo/LobbyPlayerTrophyShelfVO';
import { eventName } from '#game/utils/Event';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { Direction, DynamicScrollContainerViewLogic } from '#game/view/vl/scroll/DynamicScrollContainerViewLogic';
import { LobbyPlayerTrophyShelfViewLogic } from './LobbyPlayerTrophyShelfViewLogic';

/** The shelves of all seasons, the current one on top. */
export class LobbyPlayerTrophyListViewLogic extends ViewLogic {
  static readonly REWARD_CLAIM_CLICKED = eventName<LobbyPlayerClaimTrophyVO>('rewardClaimClicked');

  private readonly list = DynamicScrollContainerViewLogic.over<LobbyPlayerTrophyShelfViewLogic>(
    this.viewData,
    Direction.BOTTOM_TO_TOP,
    this.viewData.require('ToBeginningButton'),
  );

  setData(seasons: readonly LobbyPlayerTrophyShelfVO[]): void {
    // The list is rebuilt on every call, so shelves from an earlier call must not be kept by
    // others.
    this.list.clear(true);
    for (const season of seasons) {
      const shelf = new LobbyPlayerTrophyShelfViewLogic();
      this.list.addItem(shelf);
      shelf.setData(season);
      this.forward(
        shelf,
        LobbyPlayerTrophyShelfViewLogic.TROPHY_CLICKED,
        LobbyPlayerTrophyListViewLogic.REWARD_CLAIM_CLICKED,
      );
    }
    // Once for the whole list, after the last shelf has been added and filled.
    this.list.updateLayout();
    this.list.updateVisibility();
  }

  setTrophyClaimed({ season, type }: LobbyPlayerClaimTrophyVO): void {
    // A season that is not in the list is ignored.
    this.list.items.find((shelf) => shelf.season === season)?.setTrophyClaimed(type);
  }

  playRevealAnimation(): void {
    for (const shelf of this.list.items) shelf.playRevealAnimation();
  }

  scrollToTop(): void {
    this.list.updateLayout();
    this.list.scrollToBeginning();
  }
}
