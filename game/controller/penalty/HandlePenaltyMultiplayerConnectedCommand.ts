import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { PenaltyGameNotifications } from '#game/constants/penalty/PenaltyGameNotifications';
import { SimplePeerController } from '#game/model/penalty/link/SimplePeerController';
import { isGameUnderWay } from './penaltySteps';

/** A link that comes up after the bot has stepped in is of no use. */
export class HandlePenaltyMultiplayerConnectedCommand extends SimpleCommand {
  execute(): void {
    if (isGameUnderWay()) SimplePeerController.clear();
    else this.sendNotification(PenaltyGameNotifications.LOAD_GAME);
  }
}
