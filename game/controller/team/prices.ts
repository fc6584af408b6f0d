/*
 * Works out what a transfer or the team wizard costs in gold, and whether the player can pay it.
 * It also opens the gold shop for those who cannot, in the way the current scene needs.
 */
import { facade } from '#engine/framework/Facade';
import { LoadingSceneNotifications } from '#game/constants/loading/LoadingSceneNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import { GoodsType } from '#game/constants/score/GoodsType';
import { StoreNotifications } from '#game/constants/store/StoreNotifications';
import { StoreTabType } from '#game/constants/store/StoreTabType';
import { TeamEditMode } from '#game/constants/team/TeamEditMode';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { isOnLoadingScene, isOnLobbyScene } from '#game/controller/scene/currentScene';
import { LobbySetActiveScreenVO } from '#game/model/lobby/vo/LobbySetActiveScreenVO';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { TransferWindowProxy } from '#game/model/team/TransferWindowProxy';
import type { TeamPriceVO } from '#game/model/team/vo/TeamPriceVO';

/**
 * A price equal to the balance is affordable: with 100 gold, 100 passes and 101 does not.
 */
function priceOf(price: number): TeamPriceVO {
  return { price, affordable: price <= facade.retrieveProxy(ScoreProxy).getGoodsBalance(GoodsType.GOLD) };
}

/** None, unless the server has said that the next transfer is not free. */
export function transferPrice(): TeamPriceVO | null {
  // The strict comparison matters: as long as the value is not set, the transfer does not count as
  // paid and callers get null.
  const isPaid = facade.retrieveProxy(TransferWindowProxy).freeTransferAvailable === false;
  return isPaid ? priceOf(facade.retrieveProxy(TeamProxy).teamClosedTransferPrice) : null;
}

/** Of founding or of editing, whichever the wizard is open for. */
export function wizardPrice(): TeamPriceVO {
  const teams = facade.retrieveProxy(TeamProxy);
  // Every mode other than UPDATE gets the founding price.
  return priceOf(teams.teamEditMode === TeamEditMode.UPDATE ? teams.teamUpdatePriceGold : teams.teamCreationPriceGold);
}

/** The open windows step aside for the shop, and come back when the player leaves it. */
export function openGoldShop(): void {
  facade.sendNotification(UINotifications.HIDE_UI_WINDOW);
  if (isOnLobbyScene()) {
    // In the lobby the shop is an overlay screen, and the second notification names SHOW_UI_WINDOW
    // as what to send when that overlay changes, which brings the hidden windows back.
    facade.sendNotification(
      LobbySceneNotifications.SET_ACTIVE_OVERLAY_SCREEN,
      new LobbySetActiveScreenVO(OverlayScreenType.SHOP),
    );
    facade.sendNotification(
      LobbySceneNotifications.SET_ON_OVERLAY_SCREEN_CHANGE_NOTIFICATION,
      UINotifications.SHOW_UI_WINDOW,
    );
  } else if (isOnLoadingScene()) {
    // On the loading scene the way back is the close button, so it is bound before the store
    // opens.
    facade.sendNotification(
      UINotifications.BIND_CLOSE_BUTTON_NOTIFICATION,
      LoadingSceneNotifications.TEAM_CREATION_STORE_BACK_CLICKED,
    );
    facade.sendNotification(StoreNotifications.OPEN);
  }
  // Comes after the shop has been asked to open in either scene, so that the tab is chosen on the
  // shop being shown.
  facade.sendNotification(StoreNotifications.SET_ACTIVE_TAB, StoreTabType.GOLD);
}
