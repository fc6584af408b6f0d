/*
 * Lays out the children of one list node from a LobbyMatchListVO and keeps them in step with later
 * data. setData fills the match and quick match cards first, then the two single cards, and places
 * the day separators last, because those go in front of match cards that must already hold their
 * data. Cards outlive a setData call while their number stays the same, so listeners are attached
 * when a card is built, not when it is filled. Ticks and online updates are passed down to the
 * cards, and card events come back up under the names declared on the class.
 */
import type { Node } from '#engine/core/Node';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import type { MatchType } from '#game/constants/contest/MatchType';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { LobbyMatchListVO } from '#game/model/lobby/vo/LobbyMatchListVO';
import type { LobbyTutorialLockedMatchVO } from '#game/model/lobby/vo/LobbyTutorialLockedMatchVO';
import type { LobbyPenaltyGameButtonViewVO } from '#game/model/penalty/vo/LobbyPenaltyGameButtonViewVO';
import type { UpdateTeamOnlineVO } from '#game/model/team/vo/UpdateTeamOnlineVO';
import { type Event, eventName } from '#game/utils/Event';
import { isSameId } from '#game/utils/isSameId';
import { TimeParser } from '#game/utils/TimeParser';
import { TimeUtils } from '#game/utils/TimeUtils';
import { discard } from '#game/view/vl/core/discard';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { LobbyPenaltyGameContainerViewLogic } from '#game/view/vl/penalty/room/LobbyPenaltyGameContainerViewLogic';
import { TeamInfoButtonViewLogic } from '#game/view/vl/team/TeamInfoButtonViewLogic';
import { LobbyMatchSeparatorViewLogic } from './LobbyMatchSeparatorViewLogic';
import { LobbyMatchViewLogic } from './LobbyMatchViewLogic';
import { LobbyQuickMatchContainerViewLogic } from './LobbyQuickMatchContainerViewLogic';
import { LobbyQuickMatchViewLogic } from './LobbyQuickMatchViewLogic';
import { LobbyTutorialLockedMatchViewLogic } from './LobbyTutorialLockedMatchViewLogic';

/** The column of the match list: the penalty room, quick matches, the team's matches under their days, and the tutorial's last card. */
export class LobbyMatchListCardsViewLogic extends ViewLogic {
  /**
   * Match cards and quick matches raise the same play and claim names, so a listener can tell them
   * apart only by the id that the event carries.
   */
  static readonly MATCH_PLAY_CLICKED = eventName<string>('matchPlayClicked');
  static readonly MATCH_REWARD_CLAIM_CLICKED = eventName<string>('matchRewardClaimClicked');
  static readonly MATCH_INFO_CLICKED = eventName<MatchType>('matchInfoClicked');
  static readonly TEAM_INFO_CLICKED = eventName<string>('teamInfoClicked');
  static readonly QUICK_MATCH_INFO_CLICKED = 'quickMatchInfoClicked';

  /**
   * Kept in the order of the data, so a position here is also the position in the last list of
   * matches until a card is removed.
   */
  readonly matches: LobbyMatchViewLogic[] = [];
  /** The events of its card are raised again under the card's own names. */
  penaltyRoom: LobbyPenaltyGameContainerViewLogic | undefined;
  private readonly quickMatches: LobbyQuickMatchContainerViewLogic[] = [];
  private readonly separators: LobbyMatchSeparatorViewLogic[] = [];
  private lockedMatch: LobbyTutorialLockedMatchViewLogic | undefined;

  /**
   * Separators and the locked tutorial card do not count: a list that shows nothing else is still
   * empty.
   */
  get isEmpty(): boolean {
    return this.matches.length + this.quickMatches.length === 0 && !this.penaltyRoom;
  }

  setData({ matches, quickMatches, penaltyGame, tutorialLockedMatch }: LobbyMatchListVO): void {
    // New match cards are appended, while quick matches are inserted from position 0 on, which
    // puts them above the matches although they are filled later.
    refill(this.matches, matches, () => this.addMatch());
    refill(this.quickMatches, quickMatches, (index) => this.addQuickMatch(index));
    this.updatePenaltyRoom(penaltyGame);
    this.updateLockedMatch(tutorialLockedMatch);
    this.updateSeparators();
  }

  timerTick(): void {
    for (const card of [...this.matches, ...this.quickMatches]) card.timerTick();
    this.penaltyRoom?.timerTick();
  }

  /**
   * Nothing is filtered by team here; a quick match card compares the team ids itself.
   */
  updateTeamOnline(update: UpdateTeamOnlineVO): void {
    for (const view of [...this.matches.flatMap(({ teams }) => teams), ...this.quickMatches]) view.updateOnline(update);
  }

  /** Whether there was such a card. The separators stay until the next data. */
  remove(id: string): boolean {
    // The penalty room is a single field and not part of the two arrays, so it is checked on its
    // own and cleared through the same path as data without a room.
    if (this.penaltyRoom && isSameId(this.penaltyRoom.id, id)) {
      this.updatePenaltyRoom(null);
      return true;
    }
    for (const cards of [this.matches, this.quickMatches]) {
      const index = cards.findIndex((card) => isSameId(card.id, id));
      // findIndex gives -1 when the id is not in this array; going on to splice with -1 would take
      // out the last card instead.
      if (index < 0) continue;
      // Taking the card out of the array also ends its ticks and online updates, which run over
      // the arrays.
      discard(cards.splice(index, 1)[0]);
      return true;
    }
    return false;
  }

  /** The cards of a hidden page raise nothing. */
  override dispatchEvent(event: Event<unknown>): void {
    if (this.viewData.activeInHierarchy) super.dispatchEvent(event);
  }

  /**
   * The listeners are attached once, at creation. refill later hands the same card new data
   * without coming here, so a tap is not reported twice.
   */
  private addMatch(): LobbyMatchViewLogic {
    const Cards = LobbyMatchListCardsViewLogic;
    const card = new LobbyMatchViewLogic(this.add(AssetsNames.MATCH));
    this.forward(card, LobbyMatchViewLogic.PLAY_CLICKED, Cards.MATCH_PLAY_CLICKED);
    this.forward(card, LobbyMatchViewLogic.REWARD_CLAIM_CLICKED, Cards.MATCH_REWARD_CLAIM_CLICKED);
    this.forward(card, LobbyMatchViewLogic.INFO_CLICKED, Cards.MATCH_INFO_CLICKED);
    for (const logo of card.infoButtons)
      this.forward(logo, TeamInfoButtonViewLogic.INFO_CLICKED, Cards.TEAM_INFO_CLICKED);
    return card;
  }

  /**
   * The index is the position among the quick matches and is used as the child position too: slots
   * 0, 1 and 2 become the first three children, ahead of what was there.
   */
  private addQuickMatch(index: number): LobbyQuickMatchContainerViewLogic {
    const Cards = LobbyMatchListCardsViewLogic;
    const slot = new LobbyQuickMatchContainerViewLogic(this.add(AssetsNames.LOBBY_QUICK_MATCH_CONTAINER, index));
    this.forward(slot, LobbyQuickMatchViewLogic.PLAY_CLICKED, Cards.MATCH_PLAY_CLICKED);
    this.forward(slot, LobbyQuickMatchViewLogic.CLAIM_CLICKED, Cards.MATCH_REWARD_CLAIM_CLICKED);
    this.forward(slot, LobbyQuickMatchViewLogic.INFO_CLICKED, Cards.QUICK_MATCH_INFO_CLICKED);
    return slot;
  }

  private updatePenaltyRoom(room: LobbyPenaltyGameButtonViewVO | null): void {
    if (!room) {
      discard(this.penaltyRoom);
      this.penaltyRoom = undefined;
      return;
    }
    if (!this.penaltyRoom) {
      this.penaltyRoom = new LobbyPenaltyGameContainerViewLogic(this.add(AssetsNames.LOBBY_PENALTY_GAME_CONTAINER));
      // Without a third argument the event keeps its name, unlike the match cards' events, which
      // get a new one.
      for (const name of LobbyPenaltyGameContainerViewLogic.EVENTS) this.forward(this.penaltyRoom, name);
    }
    // Done on each update and not just at creation: quick matches built in the same pass were
    // inserted from position 0 and have pushed the room down.
    this.penaltyRoom.viewData.setSiblingIndex(0);
    this.penaltyRoom.setData(room);
  }

  private updateLockedMatch(data: LobbyTutorialLockedMatchVO | null): void {
    if (!data) {
      discard(this.lockedMatch);
      this.lockedMatch = undefined;
    } else if (this.lockedMatch) {
      // Match cards built in this pass were appended after the existing locked card, so it is
      // added again to come last.
      this.viewData.addChild(this.lockedMatch.viewData);
    } else {
      this.lockedMatch = new LobbyTutorialLockedMatchViewLogic(this.add(AssetsNames.TUTORIAL_LOCKED_MATCH));
      this.lockedMatch.setData(data);
    }
  }

  /** One before the first match of each later day. */
  private updateSeparators(): void {
    // Emptied in place and built anew each time, since both the matches and the current day may
    // have changed.
    this.separators.splice(0).forEach(discard);
    const now = TimeUtils.currentTime();
    let furthest = 0;
    // A match without a start time is taken to start now, so it does not open a later day.
    for (const { startTime = now, viewData: card } of this.matches) {
      const days = TimeParser.distanceInDays(now, startTime);
      // Only a day beyond the furthest one so far gets a heading. Matches 0, 0, 1, 1 and 3 days
      // ahead give two separators, before the third and the fifth card. This counts on the matches
      // coming in order of time; an earlier day after a later one gets no heading.
      if (days <= furthest) continue;
      furthest = days;
      // Inserted at the card's own position, which moves the card one place down, below its
      // heading.
      const separator = new LobbyMatchSeparatorViewLogic(this.add(AssetsNames.MATCH_SEPARATOR, card.siblingIndex));
      separator.setDays(days);
      this.separators.push(separator);
    }
  }

  /**
   * The default position is worked out at each call and is the end of the list at that moment.
   */
  private add(prefab: string, index = this.viewData.children.length): Node {
    const node = BundleAssetsLoader.instantiate(prefab);
    this.viewData.insertChild(node, index);
    return node;
  }
}

/** As many cards as before are kept and filled by position; any other number is built anew. */
function refill<Data, Card extends ViewLogic & { setData(data: Data): void }>(
  cards: Card[],
  records: readonly Data[],
  create: (index: number) => Card,
): void {
  // With 3 cards and 4 records, all 3 are discarded and 4 are built. splice(0) empties the same
  // array that the class holds, so its readonly field stays valid.
  if (cards.length !== records.length) cards.splice(0).forEach(discard);
  records.forEach((record, index) => {
    // Creates a card only where the slot is empty, which is the case for the whole array after it
    // has been emptied above, and for none of it when the counts matched.
    cards[index] ??= create(index);
    cards[index].setData(record);
  });
}
