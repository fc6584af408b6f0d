/*
 * Lets a tap on play through only while the room is open, then either joins the queue or, when
 * stamina is short, turns to offerEnergy().
 */
import { PenaltyGameNotifications } from '#game/constants/penalty/PenaltyGameNotifications';
import { PenaltyGameProxy } from '#game/model/penalty/PenaltyGameProxy';
import { TimeUtils } from '#game/utils/TimeUtils';
import { UserInputCommand } from '../core/UserInputCommand';
import { offerEnergy } from '../store/offerEnergy';

export class HandleLobbyPenaltyPlayClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    const penalty = this.facade.retrieveProxy(PenaltyGameProxy);
    // Without room data the window runs from 0 to Infinity and so counts as open. The start is
    // inclusive and the finish exclusive: with 100 and 200, a tap at 200 is ignored.
    const { startTs = 0, finishTs = Infinity } = penalty.getRoomData() ?? {};
    // The result and ranking pages outlast their room, and the server's refusal would cost a reload.
    if (TimeUtils.currentTime() < startTs || TimeUtils.currentTime() >= finishTs) return;

    if (penalty.hasEnoughStaminaToPlay()) this.sendNotification(PenaltyGameNotifications.JOIN_QUEUE);
    else offerEnergy();
  }
}
