/*
 * Passes a click on a match reward on as a claim for that match.
 */
import type { Notification } from '#engine/framework/Notification';
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { ContestProxy } from '#game/model/contest/ContestProxy';

export class HandleLobbyMatchRewardClaimClickedCommand extends UserInputCommand<string> {
  protected handledExecute({ body: matchId }: Notification<string>): void {
    // An unknown match and one without a reward are both dropped here, so no claim is sent for
    // them.
    if (!this.facade.retrieveProxy(ContestProxy).getContest(matchId)?.hasReward) return;
    this.sendNotification(ContestNotifications.CLAIM_REWARD, matchId);
  }
}
