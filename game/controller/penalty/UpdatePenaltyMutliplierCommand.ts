/*
 * Sends the penalty multiplier to the match screen, reading it from the proxy because
 * UPDATE_MULTIPLIER is sent without a value.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { PenaltyGameProxy } from '#game/model/penalty/PenaltyGameProxy';

export class UpdatePenaltyMutliplierCommand extends SimpleCommand {
  execute(): void {
    const multiplier = this.facade.retrieveProxy(PenaltyGameProxy).getMultiplier();
    // Only undefined is held back, so a multiplier of 0 would still be sent.
    if (multiplier !== undefined)
      this.sendNotification(LobbySceneNotifications.MatchScreen.PENALTY_SET_MULTIPLIER, multiplier);
  }
}
