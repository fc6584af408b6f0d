/*
 * Copies target points from the minigame's mediator to the UI's. Without a minigame the UI gets an
 * empty list, and without a UI mediator the points go nowhere.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { DailyBonusMinigameMediator } from '#game/view/mediators/dailyBonus/DailyBonusMinigameMediator';
import { DailyBonusUIMediator } from '#game/view/mediators/dailyBonus/DailyBonusUIMediator';

/** Lays the window's targets over those of the 3D scene. */
export class UpdateDailyBonusTargetPositionsCommand extends SimpleCommand {
  execute(): void {
    const points = this.facade.retrieveMediator(DailyBonusMinigameMediator)?.viewLogic.getTargets() ?? [];
    this.facade.retrieveMediator(DailyBonusUIMediator)?.viewLogic.setTargetPositions(points);
  }
}
