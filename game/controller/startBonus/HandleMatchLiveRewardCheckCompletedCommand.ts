/*
 * Decides what follows the check for a live match reward. A reward for a known contest starts the
 * scenario and leaves the id set for the claim; otherwise the id is cleared.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import type { LiveMatchCheckRewardResponseVO } from '#game/model/startBonus/vo/LiveMatchCheckRewardResponseVO';

type Answer = LiveMatchCheckRewardResponseVO | null;

export class HandleMatchLiveRewardCheckCompletedCommand extends SimpleCommand<Answer> {
  execute({ body: answer }: Notification<Answer>): void {
    const contests = this.facade.retrieveProxy(ContestProxy);
    // A null answer, a missing list and an empty one, whose length is 0, all fail this test.
    if (answer?.reward?.length && contests.getContest(contests.contestLiveRewardClaimingId))
      this.sendNotification(ContestNotifications.LiveMatchRewardWindow.START_SCENARIO, answer);
    else contests.contestLiveRewardClaimingId = undefined;
  }
}
