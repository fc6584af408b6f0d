/*
 * Answers the close button of the tournament page by going back to the match list.
 */
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { returnToMatchList } from '#game/controller/lobby/match/pageSteps';

export class CloseTournamentScreenCommand extends UserInputCommand {
  protected handledExecute(): void {
    returnToMatchList();
  }
}
