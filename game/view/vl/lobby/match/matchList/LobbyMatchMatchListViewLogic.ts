/*
 * Joins the competition header and the card list into one page, and adds the scrolling, the empty
 * notice and the targets that the tutorial points at. Data enters through setData, which hands the
 * same list to both parts and then settles whether the list can be dragged. scrollListTo moves the
 * card node with a tween, and reports the end with the scenario's name. The empty notice depends
 * on the cards and on a remembered season flag, so it is refreshed after each change to either.
 */
import { Easing } from '@tweenjs/tween.js';
import type { Node } from '#engine/core/Node';
import type { Point } from '#engine/math/geometry';
import { Layout } from '#engine/ui/Layout';
import { ScrollEvent } from '#engine/ui/ScrollEvent';
import { ScrollView } from '#engine/ui/ScrollView';
import { FeatureLockMode } from '#game/constants/feature/FeatureLockMode';
import { FeatureType } from '#game/constants/feature/FeatureType';
import { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { MatchScreenType } from '#game/constants/lobby/MatchScreenType';
import { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { TutorialScrollLobbyDirection } from '#game/constants/tutorial/TutorialScrollLobbyDirection';
import type { LobbyMatchListScrollVO } from '#game/model/lobby/vo/LobbyMatchListScrollVO';
import type { LobbyMatchListVO } from '#game/model/lobby/vo/LobbyMatchListVO';
import { Event, eventName } from '#game/utils/Event';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { tweenTo } from '#game/view/vl/actions/viewSteps';
import { FeatureLockedViewLogic } from '#game/view/vl/feature/FeatureLockedViewLogic';
import type { TutorialHandTarget } from '#game/view/vl/tutorial/TutorialAnnotationTargetProviderViewLogic';
import { AbstractLobbyMatchScreenViewLogic } from '../AbstractLobbyMatchScreenViewLogic';
import { LobbyMatchListCardsViewLogic } from './LobbyMatchListCardsViewLogic';
import { LobbyMatchListHeaderViewLogic } from './LobbyMatchListHeaderViewLogic';

const SCROLL_TIME = 1000;

/** How far the tutorial scrolls to get past so many cards: a margin, the cards, and the gaps between them. */
const heightOf = (cards: number): number => 14 + 294 * cards + 53 * (cards - 1);

/** The first page of the match screen: the competitions, and below them the cards of all that can be played. */
export class LobbyMatchMatchListViewLogic extends AbstractLobbyMatchScreenViewLogic {
  static readonly ADD_FRIENDS_CLICKED = 'addFriendsClicked';
  /** The player has begun to drag the list. */
  static readonly TUTORIAL_CANCELED = 'tutorialCanceled';
  /** Comes with the name of the scenario that asked for the scroll. */
  static readonly MATCH_LIST_SCROLL_COMPLETED = eventName<string>('matchListScrollCompleted');

  readonly type = MatchScreenType.MATCH_LIST;
  readonly header = new LobbyMatchListHeaderViewLogic(this.viewData.require('Header'));
  readonly cards = new LobbyMatchListCardsViewLogic(this.viewData.require('ScrollView/Mask/Content'));

  private readonly scrollView = this.viewData.requireComponent(ScrollView, 'ScrollView');
  private readonly addFriendsButton = new FeatureLockedViewLogic(
    this.viewData.require('AddFriendsButton'),
    FeatureType.ADD_FRIENDS_UI,
    FeatureLockMode.HIDE,
  );
  /**
   * Remembered from the last data, because removing a card can empty the list without a new
   * LobbyMatchListVO.
   */
  private isSeasonEnding = false;
  /**
   * The last scroll started, kept so that the next one can stop it.
   */
  private scroll: ViewAction | undefined;

  constructor(node: Node) {
    super(node);
    const { ADD_FRIENDS_CLICKED, TUTORIAL_CANCELED } = LobbyMatchMatchListViewLogic;
    this.forward(this.addFriendsButton, FeatureLockedViewLogic.CLICKED, ADD_FRIENDS_CLICKED);
    this.scrollView.node.on(ScrollEvent.BEGAN, () => this.dispatchEvent(new Event(TUTORIAL_CANCELED)), this);
    // Before the first data the season flag is false, so this hides the notice whatever state the
    // node was in.
    this.updateEmptyState();
  }

  /**
   * Gives undefined instead of -1 when no match is marked as first active. The index refers to
   * cards.matches, the same array that getTutorialHandTarget reads.
   */
  get firstPlayableIndex(): number | undefined {
    const index = this.cards.matches.findIndex(({ isFirstActive }) => isFirstActive);
    return index < 0 ? undefined : index;
  }

  setData(list: LobbyMatchListVO): void {
    this.cards.setData(list);
    this.header.setData(list);
    this.addFriendsButton.setFeatureData(list.features);
    // While the tutorial's locked card is shown the player cannot drag the list. This line also
    // gives dragging back after scrollListTo has turned it off.
    this.scrollView.enabled = !list.tutorialLockedMatch;
    this.isSeasonEnding = list.seasonEnding;
    // Has to follow both the cards and the season flag, since it reads the two.
    this.updateEmptyState();
  }

  override setState(screen: MatchScreenType, reset: boolean): void {
    super.setState(screen, reset);
    this.header.loopCarousel.updateBackgroundScrollState();
  }

  removeContestFromList(id: string): void {
    // The list jumps to the top only if a card was really removed; an unknown id leaves the
    // player's scroll position alone.
    if (this.cards.remove(id)) this.scrollView.scrollToTop();
    this.updateEmptyState();
  }

  /** The list takes no drags from then on, until its next data. */
  scrollListTo({ direction, instant, scenarioToContinue }: LobbyMatchListScrollVO): void {
    // Scrolling up returns to 0. Otherwise the distance covers the match cards alone: for 3 of
    // them it is 14 + 294 * 3 + 53 * 2 = 1002, and for 1 it is 14 + 294 = 308.
    const y = direction === TutorialScrollLobbyDirection.UP ? 0 : heightOf(this.cards.matches.length);
    this.scrollView.enabled = false;
    // Two tweens on the same node would both write its y, so the earlier one is stopped first.
    this.scroll?.stop();
    // An instant scroll is a tween of no length rather than a direct write, so its completion is
    // reported through the same callback.
    this.scroll = tweenTo(this.cards.viewData, { y }, instant ? 0 : SCROLL_TIME, Easing.Quadratic.InOut);
    this.scroll.play(() =>
      this.dispatchEvent(new Event(LobbyMatchMatchListViewLogic.MATCH_LIST_SCROLL_COMPLETED, scenarioToContinue)),
    );
  }

  /**
   * Gives null when no index is passed, when there is no card at that index, when the page is not
   * active, or when the target is neither of the two known here.
   */
  override getTutorialHandTarget(target: TutorialAnnotationOverlayViewTarget, index?: number): TutorialHandTarget {
    const card = index === undefined ? undefined : this.cards.matches[index];
    if (!card || !this.active) return null;
    // Cards may have been added or removed since the last layout, so positions are brought up to
    // date before a node is handed out to be pointed at.
    this.cards.viewData.requireComponent(Layout).updateLayout();
    if (target === TutorialAnnotationOverlayViewTarget.MATCH_BUTTON) return card.button;
    return target === TutorialAnnotationOverlayViewTarget.MATCH_BUTTON_OVERLAY ? card.viewData : null;
  }

  override getFlyingIconDestination(type: FlyingIconType): Point | undefined {
    return type === FlyingIconType.GOLDEN_BOOT ? this.header.goldenBoot.worldPosition : undefined;
  }

  private updateEmptyState(): void {
    // Both conditions are needed: an empty list in a running season shows no notice, nor does an
    // ending season that still has cards.
    this.viewData.require('NoMatchesIndicator').active = this.isSeasonEnding && this.cards.isEmpty;
  }
}
