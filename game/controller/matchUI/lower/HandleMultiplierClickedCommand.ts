/*
 * Moves the selected multiplier in GoProcessProxy one step on and announces the change.
 */
import { MultiplierNotifications } from '#game/constants/game/MultiplierNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { GoProcessProxy } from '#game/model/game/GoProcessProxy';

/** Steps to the next stake that the player's level and energy allow. */
export class HandleMultiplierClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    const turns = this.facade.retrieveProxy(GoProcessProxy);
    const next = turns.selectNextMultiplier(turns.selectedMultiplier, true);
    // If the choice comes back unchanged, nothing is stored and no update is sent, so the view
    // does not react.
    if (next === turns.selectedMultiplier) return;
    turns.setSelectedMultiplier(next);
    this.sendNotification(MultiplierNotifications.UPDATE, true);
  }
}
