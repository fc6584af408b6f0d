/*
 * Stores the server's answer to a finished penalty game in the penalty proxy, credits the goods
 * and sends the player's rank to the match screen.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { creditClaim } from '#game/controller/score/creditClaim';
import { PenaltyGameProxy } from '#game/model/penalty/PenaltyGameProxy';
import type { PenaltyGameFinishResponseVO } from '#game/model/penalty/vo/PenaltyGameFinishResponseVO';

/** Credits the goods at once; the counters follow when the result page's icons land. */
export class HandleFinishPenaltyGameResponseCommand extends SimpleCommand<PenaltyGameFinishResponseVO | null> {
  execute({ body: answer }: Notification<PenaltyGameFinishResponseVO | null>): void {
    // A null answer leaves the proxy untouched, credits nothing and sends no rank.
    if (!answer) return;
    const penalty = this.facade.retrieveProxy(PenaltyGameProxy);
    penalty.setRewards(answer.rewards);
    penalty.setGameResult(Boolean(answer.result));
    penalty.setMyRank(answer.myRank);
    creditClaim(answer.rewards, answer);
    // The rank is read back from the proxy, so it must be stored before this is sent.
    this.sendNotification(LobbySceneNotifications.MatchScreen.SET_PENALTY_RANK, penalty.getMyRank());
  }
}
