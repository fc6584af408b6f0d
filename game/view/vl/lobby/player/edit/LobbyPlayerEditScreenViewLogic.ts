/*
 * Joins a face carousel and a nickname form into one page. When the form reports a name, the page
 * adds the chosen face and sends both on in one event. Data is kept when it arrives, but written
 * into the two parts only while the page is in view.
 */
import type { Node } from '#engine/core/Node';
import { PlayerScreenType } from '#game/constants/lobby/PlayerScreenType';
import type { LobbyPlayerEditVO } from '#game/model/lobby/vo/LobbyPlayerEditVO';
import { NicknameConfirmEditDataVO } from '#game/model/user/vo/NicknameConfirmEditDataVO';
import { Event } from '#game/utils/Event';
import { NicknameSelectionViewLogic } from '#game/view/vl/nickname/NicknameSelectionViewLogic';
import { AbstractLobbySubScreenViewLogic } from '../../AbstractLobbySubScreenViewLogic';
import { PlayerCarouselViewLogic } from './PlayerCarouselViewLogic';

/** The page on which the player picks a face and types his name. */
export class LobbyPlayerEditScreenViewLogic extends AbstractLobbySubScreenViewLogic<PlayerScreenType> {
  static readonly NAME_SELECTED = NicknameSelectionViewLogic.NAME_SELECTED;
  static readonly BACK_CLICKED = 'backClicked';

  readonly type = PlayerScreenType.PLAYER_EDIT;
  /**
   * Works on the page's own node, not on a child.
   */
  readonly nicknameController = new NicknameSelectionViewLogic(this.viewData);

  private readonly carousel = new PlayerCarouselViewLogic(this.viewData.require('PlayerCarousel'));
  /**
   * Kept so that setState can fill the page later, when the data came while it was hidden.
   */
  private data: LobbyPlayerEditVO | undefined;

  constructor(node: Node) {
    super(node);
    const { NAME_SELECTED, BACK_CLICKED } = LobbyPlayerEditScreenViewLogic;
    this.dispatchOnTap('BackButton', BACK_CLICKED);
    // The face is read when the name is confirmed, so it is the one chosen at that moment.
    this.nicknameController.addEventListener(NAME_SELECTED, ({ data: { name } }) =>
      this.dispatchEvent(new Event(NAME_SELECTED, new NicknameConfirmEditDataVO(name, this.carousel.selectedFaceId))),
    );
  }

  /**
   * On a page in view this starts the carousel again, and a face picked but not yet confirmed is
   * lost.
   */
  setData(data: LobbyPlayerEditVO): void {
    this.data = data;
    this.reset();
  }

  override setState(screen: PlayerScreenType, reset: boolean): void {
    super.setState(screen, reset);
    this.reset();
  }

  /** A hidden page needs no figures: it starts afresh whenever it comes into view. */
  private reset(): void {
    // activeInHierarchy is false under a hidden parent as well, so an active page inside a closed
    // overlay is not filled either.
    if (!this.data || !this.viewData.activeInHierarchy) return;
    this.carousel.setData(this.data.availableFaceTypes, this.data.selectedFaceId);
    this.nicknameController.setData(this.data);
  }
}
