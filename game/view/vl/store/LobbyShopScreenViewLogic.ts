/*
 * Ties the store's overlay type to the node that holds its content, on top of the shared lobby
 * screen.
 */
import { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import { AbstractLobbyScreenViewLogic } from '#game/view/vl/lobby/AbstractLobbyScreenViewLogic';

/** The lobby's frame for the store. */
export class LobbyShopScreenViewLogic extends AbstractLobbyScreenViewLogic {
  readonly type = OverlayScreenType.SHOP;
  readonly container = this.viewData.require('Container');
}
