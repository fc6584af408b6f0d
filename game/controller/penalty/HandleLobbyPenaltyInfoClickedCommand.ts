/*
 * Answers a tap on the penalty info button by starting the info window's scenario, without
 * conditions of its own.
 */
import { PenaltyInfoWindowNotifications } from '#game/constants/penalty/PenaltyInfoWindowNotifications';
import { UserInputCommand } from '../core/UserInputCommand';

export class HandleLobbyPenaltyInfoClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    this.sendNotification(PenaltyInfoWindowNotifications.START_SCENARIO);
  }
}
