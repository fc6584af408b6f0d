/*
 * Adds to the lobby's overlay screens a shop whose container node other code can reach.
 */
import type { Node } from '#engine/core/Node';
import { MediatorNames } from '#game/constants/MediatorNames';
import { AbstractLobbyOverlayScreenMediator } from '#game/view/mediators/lobby/AbstractLobbyOverlayScreenMediator';
import type { LobbyShopScreenViewLogic } from '#game/view/vl/store/LobbyShopScreenViewLogic';

export class LobbyShopScreenMediator extends AbstractLobbyOverlayScreenMediator<LobbyShopScreenViewLogic> {
  static readonly NAME = MediatorNames.LOBBY_SHOP_SCREEN;

  constructor(view: LobbyShopScreenViewLogic) {
    super(LobbyShopScreenMediator.NAME, view);
  }

  /**
   * Read from the view at each access, so the mediator holds no node of its own.
   */
  get container(): Node {
    return this.viewLogic.container;
  }
}
