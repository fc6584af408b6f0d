/*
 * Returns the player to the match list, by way of handledExecute instead of execute.
 */
import { UserInputCommand } from '../core/UserInputCommand';
import { returnToMatchList } from '../lobby/match/pageSteps';

export class ClosePenaltyRoomScreenCommand extends UserInputCommand {
  protected handledExecute(): void {
    returnToMatchList();
  }
}
