/*
 * Falls back to a game against the bot when the link to the opponent has failed.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { PenaltyGameNotifications } from '#game/constants/penalty/PenaltyGameNotifications';

export class HandlePenaltyClientNotConnectedCommand extends SimpleCommand {
  execute(): void {
    this.sendNotification(PenaltyGameNotifications.START_BOT_GAME);
  }
}
