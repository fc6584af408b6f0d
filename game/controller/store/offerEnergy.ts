import { facade } from '#engine/framework/Facade';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import { StoreNotifications } from '#game/constants/store/StoreNotifications';
import { StoreProxy } from '#game/model/store/StoreProxy';

/** For a player who is short of energy: his personal offer if the phone's store sells it, or else the shop. */
export function offerEnergy(): void {
  const store = facade.retrieveProxy(StoreProxy);
  if (store.getCurrentPersonalOffer() && store.hasPersonalOffer()) {
    facade.sendNotification(StoreNotifications.START_PERSONAL_OFFER_SCENARIO);
  } else {
    facade.sendNotification(LobbySceneNotifications.CHANGE_ACTIVE_OVERLAY_SCREEN_CLICKED, OverlayScreenType.SHOP);
  }
}
