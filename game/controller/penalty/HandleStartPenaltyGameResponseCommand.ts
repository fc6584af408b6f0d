/*
 * Makes the game from a start answer the current one in the penalty model.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { PenaltyGameProxy } from '#game/model/penalty/PenaltyGameProxy';
import type { PenaltyGameVO } from '#game/model/penalty/vo/PenaltyGameVO';

export class HandleStartPenaltyGameResponseCommand extends SimpleCommand<PenaltyGameVO | null> {
  execute({ body: game }: Notification<PenaltyGameVO | null>): void {
    // A null answer leaves the current game alone. The object is passed as received, since the
    // link check in StartMultiplayerGameCommand compares by identity.
    if (game) this.facade.retrieveProxy(PenaltyGameProxy).setCurrentGame(game);
  }
}
