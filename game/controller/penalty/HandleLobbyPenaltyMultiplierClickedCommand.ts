/*
 * Steps the penalty multiplier on from its current value, then stores and announces the result.
 */
import { PenaltyGameNotifications } from '#game/constants/penalty/PenaltyGameNotifications';
import { GoProcessProxy } from '#game/model/game/GoProcessProxy';
import { PenaltyGameProxy } from '#game/model/penalty/PenaltyGameProxy';
import { UserInputCommand } from '../core/UserInputCommand';

export class HandleLobbyPenaltyMultiplierClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    const penalty = this.facade.retrieveProxy(PenaltyGameProxy);
    const current = penalty.getMultiplier();
    // With no multiplier known there is nothing to step from.
    if (current === undefined) return;
    const next = this.facade.retrieveProxy(GoProcessProxy).selectNextMultiplier(current, false);
    // A selection that lands on the same value, such as 1 to 1, ends here without a notification.
    if (next === current) return;
    penalty.setMultiplier(next);
    this.sendNotification(PenaltyGameNotifications.UPDATE_MULTIPLIER);
  }
}
