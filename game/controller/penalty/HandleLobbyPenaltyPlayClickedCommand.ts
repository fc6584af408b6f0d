import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import { PenaltyGameNotifications } from '#game/constants/penalty/PenaltyGameNotifications';
import { StoreNotifications } from '#game/constants/store/StoreNotifications';
import { PenaltyGameProxy } from '#game/model/penalty/PenaltyGameProxy';
import { StoreProxy } from '#game/model/store/StoreProxy';
import { UserInputCommand } from '../core/UserInputCommand';

export class HandleLobbyPenaltyPlayClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    if (this.facade.retrieveProxy(PenaltyGameProxy).hasEnoughStaminaToPlay()) {
      this.sendNotification(PenaltyGameNotifications.JOIN_QUEUE);
    } else if (this.facade.retrieveProxy(StoreProxy).getCurrentPersonalOffer()) {
      this.sendNotification(StoreNotifications.START_PERSONAL_OFFER_SCENARIO);
    } else {
      this.sendNotification(LobbySceneNotifications.CHANGE_ACTIVE_OVERLAY_SCREEN_CLICKED, OverlayScreenType.SHOP);
    }
  }
}
