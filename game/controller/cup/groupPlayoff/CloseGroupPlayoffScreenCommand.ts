/*
 * Takes the player back to the match list, if input is allowed.
 */
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { returnToMatchList } from '#game/controller/lobby/match/pageSteps';

export class CloseGroupPlayoffScreenCommand extends UserInputCommand {
  protected handledExecute(): void {
    returnToMatchList();
  }
}
