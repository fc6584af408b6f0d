import { engine } from '#engine/core/Engine';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import { PenaltyGameNotifications } from '#game/constants/penalty/PenaltyGameNotifications';
import { StoreNotifications } from '#game/constants/store/StoreNotifications';
import { PenaltyGameProxy } from '#game/model/penalty/PenaltyGameProxy';
import { StoreProxy } from '#game/model/store/StoreProxy';
import { UserInputCommand } from '../core/UserInputCommand';

export class HandleLobbyPenaltyPlayClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    const penalty = this.facade.retrieveProxy(PenaltyGameProxy);
    const { startTs = 0, finishTs = Infinity } = penalty.getRoomData() ?? {};
    // The result and ranking pages outlast their room, and the server's refusal would cost a reload.
    if (engine.clock.date() < startTs || engine.clock.date() >= finishTs) return;

    if (penalty.hasEnoughStaminaToPlay()) {
      this.sendNotification(PenaltyGameNotifications.JOIN_QUEUE);
    } else if (this.facade.retrieveProxy(StoreProxy).getCurrentPersonalOffer()) {
      this.sendNotification(StoreNotifications.START_PERSONAL_OFFER_SCENARIO);
    } else {
      this.sendNotification(LobbySceneNotifications.CHANGE_ACTIVE_OVERLAY_SCREEN_CLICKED, OverlayScreenType.SHOP);
    }
  }
}
