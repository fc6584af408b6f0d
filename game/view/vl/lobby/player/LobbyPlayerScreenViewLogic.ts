/*
 * Holds the two pages of the player overlay and gives each its part of the data. Whenever the
 * overlay becomes active it goes back to the main page and the profile tab, and then announces
 * that it has opened. When it becomes inactive, only the base class acts.
 */
import { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import { PlayerScreenType } from '#game/constants/lobby/PlayerScreenType';
import { PlayerTabType } from '#game/constants/lobby/PlayerTabType';
import type { LobbyPlayerScreenVO } from '#game/model/lobby/vo/LobbyPlayerScreenVO';
import type { LobbySetActiveScreenVO } from '#game/model/lobby/vo/LobbySetActiveScreenVO';
import { Event } from '#game/utils/Event';
import { AbstractLobbySubScreenContainerViewLogic } from '../AbstractLobbySubScreenContainerViewLogic';
import type { AbstractLobbySubScreenViewLogic } from '../AbstractLobbySubScreenViewLogic';
import { LobbyPlayerEditScreenViewLogic } from './edit/LobbyPlayerEditScreenViewLogic';
import { LobbyPlayerInfoScreenViewLogic } from './LobbyPlayerInfoScreenViewLogic';

/** The player's own profile, and the page on which he changes his name and face. */
export class LobbyPlayerScreenViewLogic extends AbstractLobbySubScreenContainerViewLogic<
  AbstractLobbySubScreenViewLogic<PlayerScreenType>
> {
  static readonly OPEN = 'open';

  readonly type = OverlayScreenType.PLAYER;
  /**
   * addSubScreen returns the page it was given with its own type kept, so setActiveTab can be
   * called on the field below.
   */
  readonly infoScreenController = this.addSubScreen(
    new LobbyPlayerInfoScreenViewLogic(this.viewData.require('InfoScreen')),
  );
  readonly editScreenController = this.addSubScreen(
    new LobbyPlayerEditScreenViewLogic(this.viewData.require('EditScreen')),
  );

  setData({ infoData, editData }: LobbyPlayerScreenVO): void {
    this.infoScreenController.setData(infoData);
    this.editScreenController.setData(editData);
  }

  override setState(state: LobbySetActiveScreenVO): void {
    // Goes first, because the next line reads isActive for the new state.
    super.setState(state);
    if (!this.isActive) return;
    this.setScreen(PlayerScreenType.MAIN);
    this.infoScreenController.setActiveTab(PlayerTabType.PROFILE);
    // Comes last, so listeners find the main page and its profile tab already set.
    this.dispatchEvent(new Event(LobbyPlayerScreenViewLogic.OPEN));
  }
}
