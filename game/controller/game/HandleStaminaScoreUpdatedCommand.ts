/*
 * Lets the GoProcessProxy react to changed stamina; the command itself decides nothing.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { GoProcessProxy } from '#game/model/game/GoProcessProxy';

export class HandleStaminaScoreUpdatedCommand extends SimpleCommand {
  execute(): void {
    this.facade.retrieveProxy(GoProcessProxy).processStaminaUpdate();
  }
}
